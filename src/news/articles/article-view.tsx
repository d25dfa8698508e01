import { type ReactNode, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { useFontSize } from "@/services/display";
import { askBeforeOpening, EmbeddedVideo, HtmlRenderer } from "@/ui/html";
import { RoundButton } from "@/ui/round-button";
import { useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { GalleryThumbButton } from "./gallery-thumb";
import type { ContentPost } from "./post";
import { Line, Origin } from "./post-lines";
import { ReadAloudSwitch, useReadAloud } from "./read-aloud";

interface Props {
  post: ContentPost;
  /** What stands above the text, and scrolls away with it. */
  header?: ReactNode;
  /** A page beside the one on show is there already, but silent. */
  isOnShow?: boolean;
}

/** From here on there is a button that leads back to the top. */
const FAR = 100;

/** All that a post says, to be read or to be heard. */
export function ArticleView({ post, header, isOnShow = true }: Props) {
  const { t, tf } = useLang("articles");
  const { shapes } = useCurrentTheme().themeStyles;
  const { name, isInFront } = useScreen();
  const voice = useReadAloud(post, isOnShow && isInFront);
  const page = useRef<ScrollView>(null);
  const [isFar, setFar] = useState(false);
  const host = { setQuestion: askBeforeOpening(name), videoOpenCBDirect: voice.stop };
  const size = useFontSize() / 18;
  return (
    <View style={[sharedStyles.container, { backgroundColor: shapes.backgroundColor }]}>
      <ScrollView
        ref={page}
        scrollEventThrottle={64}
        onScroll={({ nativeEvent }) => setFar(nativeEvent.contentOffset.y > FAR)}
      >
        {header}
        <View style={styles.text}>
          <View style={styles.top}>
            <Line icon="common/calendar">{post.publication_date}</Line>
            <ReadAloudSwitch {...voice} />
          </View>
          <Text kind="title" style={{ fontSize: 24 * size, lineHeight: 31 * size }}>
            {tf(post, "title")}
          </Text>
          <HtmlRenderer html={tf(post, "content")} {...host} />
          <EmbeddedVideo video={post.video} {...host} />
          <GalleryThumbButton gallery={post.gallery} />
          <Origin post={post} />
        </View>
      </ScrollView>
      {isFar && (
        <RoundButton
          icon="common/arrow-up"
          label={t.text("acc_up")}
          onPress={() => page.current?.scrollTo({ y: 0 })}
          style={styles.up}
        />
      )}
    </View>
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
  up: { position: "absolute", right: 10, bottom: 10 },
});
