import { Pressable, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { type Navigation, useLang } from "@/services/context";
import { PlaceholderImage } from "@/ui/remote-image";
import { Text } from "@/ui/text";
import { pictureSource } from "./picture";
import type { Category } from "./posts";
import { SectionHeader } from "./section-header";
import { MARGIN, TileRow } from "./tile-row";

const NEW = "Co nowego";

/** The newest posts of one category. */
export function News({ category, navigation }: { category: Category; navigation?: Navigation }) {
  const { t, tf } = useLang("main");
  const { id, name, contents = [] } = category;
  const translated = t("categories")[name] || name;
  const width = Common.scaleWidth - 2 * MARGIN;
  const size = { width, height: 260 * Common.scale };
  return (
    <View>
      <SectionHeader
        text={translated === NEW ? `${t.text("whatisnew")}?` : translated}
        hint={`${t.text("acc_category")}: ${name}`}
        onPress={() => navigation?.navigate("Articles", { category_id: id, category_set_time: Date.now() })}
      />
      <TileRow
        items={contents}
        width={width}
        keyOf={(post) => String(post.id)}
        draw={(post) => (
          <Pressable
            role="button"
            aria-label={tf(post, "title")}
            onPress={() => navigation?.navigate("Article", { id: post.id, category_id: id })}
            style={({ pressed }) => [styles.tile, size, pressed && styles.pressed]}
          >
            <PlaceholderImage source={pictureSource(post.image)} style={size} />
            <View style={styles.band}>
              <Text numberOfLines={3} style={styles.title}>
                {tf(post, "title")}
              </Text>
            </View>
          </Pressable>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { borderRadius: 14, overflow: "hidden" },
  pressed: { opacity: 0.8 },
  band: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    minHeight: 56,
    justifyContent: "center",
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: "rgba(12, 32, 62, 0.78)",
  },
  title: {
    fontFamily: "overpasssemibold",
    fontSize: 17,
    lineHeight: 23,
    textAlign: "center",
    color: "#ffffff",
  },
});
