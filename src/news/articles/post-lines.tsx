import type { PictureName } from "@assets/pictures";
import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { useFontSize } from "@/services/display";
import { Icon } from "@/ui/icon";
import { PageTitle } from "@/ui/screen/page-title";
import { Text } from "@/ui/text";
import type { ContentPost } from "./post";

/** The title of a post, as large as the chosen text size asks for. */
export function PostTitle(props: ComponentProps<typeof PageTitle>) {
  const size = useFontSize() / 18;
  return <PageTitle {...props} style={{ fontSize: 24 * size, lineHeight: 31 * size }} />;
}

/** A fact behind its icon. Without a text it draws nothing. */
export function Line({ icon, children }: { icon: PictureName; children?: string }) {
  if (!children) return null;
  return (
    <View style={styles.line}>
      <Icon picture={icon} style={styles.icon} />
      <Text kind="small" style={styles.text}>
        {children}
      </Text>
    </View>
  );
}

/** The authors of a post and its dates. */
export function Origin({ post }: { post: ContentPost }) {
  const { t } = useLang("articles");
  const { publication_date, author, update_date, update_author } = post;
  return (
    <View style={styles.lines}>
      <Line icon="common/calendar">{`${t.text("published_at")}: ${publication_date ?? ""}`}</Line>
      <Line icon="common/person">{`${t.text("author")}: ${author ?? ""}`}</Line>
      {Boolean(update_date) && (
        <>
          <Line icon="common/edit">{`${t.text("actualized")}: ${update_date}`}</Line>
          <Line icon="common/person">{`${t.text("modified")}: ${update_author ?? ""}`}</Line>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { marginTop: 20, gap: 10 },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  icon: { width: 18, height: 18 },
  text: { flexShrink: 1 },
});
