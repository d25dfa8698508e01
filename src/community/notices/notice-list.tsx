import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { getElevationShadowStyle } from "@/services/display";
import { SkeletonBone } from "@/ui/answer/skeleton";
import { Pressable } from "@/ui/button/pressable";
import { PagedList } from "@/ui/list/paged-list";
import { useOpened } from "@/ui/pages";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import type { Category, Notice } from "./notice";
import { NoticePager } from "./notice-pager";
import { Period } from "./notice-view";
import { useNotices } from "./queries";

export function NoticeList({ category }: { category: Category }) {
  const { t } = useLang("eto");
  const { open } = useOpened();
  return (
    <>
      <Text kind="heading" colour="light" style={styles.name}>
        {category.name}
      </Text>
      <Separator />
      <PagedList
        pages={useNotices(category.id)}
        renderItem={({ item }) => (
          <Card notice={item} onPress={() => open(<NoticePager first={item} categoryId={category.id} />)} />
        )}
        skeleton={<SkeletonBone containerStyle={styles.bone} />}
        empty={t.text("empty_cat")}
      />
    </>
  );
}

function Card({ notice, onPress }: { notice: Notice; onPress: () => void }) {
  const { tf } = useLang();
  const { t } = useLang("eto");
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <Pressable
      role="button"
      style={[styles.card, { backgroundColor: shapes.backgroundColor }, getElevationShadowStyle(10)]}
      onPress={onPress}
    >
      <Text kind="heading">{`${t.text("filling_nr")} ${notice.id}`}</Text>
      <Period notice={notice} />
      <View style={[styles.line, { backgroundColor: shapes.lighterSemitransparentBorder }]} />
      <Text kind="entry">{tf(notice, "title")}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  name: { paddingVertical: 22, paddingHorizontal: 20, textAlign: "center" },
  card: {
    marginBottom: 30,
    marginHorizontal: 20,
    paddingTop: 20,
    paddingBottom: 14,
    paddingHorizontal: 30,
    borderRadius: 10,
  },
  line: { height: 1, marginVertical: 15 },
  bone: { height: 210, marginBottom: 30, marginHorizontal: 20, borderRadius: 10 },
});
