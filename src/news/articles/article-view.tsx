import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { askBeforeOpening, EmbeddedVideo, HtmlRenderer } from "@/ui/html";
import { LongPage } from "@/ui/screen/long-page";
import { useIsInFront, useScreen } from "@/ui/screen/use-screen";
import { GalleryThumbButton } from "./gallery-thumb";
import type { ContentPost } from "./post";
import { Line, Origin, PostTitle } from "./post-lines";
import { ReadAloudSwitch, useReadAloud } from "./read-aloud";

interface Props {
  post: ContentPost;
  /** Drawn above the text, and scrolls with it. */
  header?: ReactNode;
  /** A page beside the one on show is drawn already, but isn't read aloud. */
  isOnShow?: boolean;
}

/** The whole text of a post, with its pictures, to be read or read aloud. */
export function ArticleView({ post, header, isOnShow = true }: Props) {
  const { tf } = useLang();
  const { name } = useScreen();
  const isInFront = useIsInFront();
  const voice = useReadAloud(post, isOnShow && isInFront);
  const host = { setQuestion: askBeforeOpening(name), videoOpenCBDirect: voice.stop };
  return (
    <LongPage>
      {header}
      <View style={styles.text}>
        <View style={styles.top}>
          <View style={styles.date}>
            <Line icon="common/calendar">{post.publication_date}</Line>
          </View>
          <ReadAloudSwitch {...voice} />
        </View>
        <PostTitle isOnShow={isOnShow && Boolean(header)}>{tf(post, "title")}</PostTitle>
        <HtmlRenderer html={tf(post, "content")} {...host} />
        <EmbeddedVideo video={post.video} {...host} />
        <GalleryThumbButton gallery={post.gallery} />
        <Origin post={post} />
      </View>
    </LongPage>
  );
}

const styles = StyleSheet.create({
  text: { paddingHorizontal: 20, paddingBottom: 80, gap: 12 },
  top: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: 16,
    marginTop: 8,
  },
  // As high as the switch, also where that stands below it.
  date: { minHeight: 44, justifyContent: "center" },
});
