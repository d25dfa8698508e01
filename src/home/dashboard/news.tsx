import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { type Navigation, useLang } from "@/services/context";
import { newsCategoryName } from "@/services/news-categories";
import type { Category } from "@/services/startup-data";
import { PictureTile } from "@/ui/picture/picture-tile";
import { Text } from "@/ui/text";
import { SectionHeader } from "./section-header";
import { MARGIN, TileRow } from "./tile-row";

/** The newest posts of one category. */
export function News({ category, navigation }: { category: Category; navigation?: Navigation }) {
  const { t, tf } = useLang("main");
  const { id, name, contents } = category;
  const width = Common.scaleWidth - 2 * MARGIN;
  return (
    <View>
      <SectionHeader
        text={newsCategoryName(t, category)}
        hint={`${t.text("acc_category")}: ${name}`}
        onPress={() => navigation?.navigate("Articles", { category_id: id, category_set_time: Date.now() })}
      />
      <TileRow
        items={contents}
        width={width}
        keyOf={(post) => String(post.id)}
        draw={(post) => (
          <PictureTile
            image={post.image}
            width={width}
            height={260}
            label={tf(post, "title")}
            onPress={() => navigation?.navigate("Article", { id: post.id, category_id: id })}
          >
            <Text weight="semibold" numberOfLines={3} style={styles.title}>
              {tf(post, "title")}
            </Text>
          </PictureTile>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: {
    fontSize: 17,
    lineHeight: 23,
    textAlign: "center",
    color: "#ffffff",
  },
});
