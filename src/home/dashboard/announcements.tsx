import { pictures } from "@assets/pictures";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { ANNOUNCEMENTS } from "@/news";
import { type Navigation, useCurrentTheme, useLang } from "@/services/context";
import { getElevationShadowStyle } from "@/services/display";
import type { Post } from "@/services/startup-data";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { TileGround } from "@/ui/picture/tile-ground";
import { Text } from "@/ui/text";
import { MARGIN, TileRow } from "./tile-row";

/** Announcements for today, such as closures, warnings and failures. */
export function Announcements({ posts, navigation }: { posts: Post[]; navigation?: Navigation }) {
  const open = (id: Post["id"]) =>
    navigation?.navigate("Article", {
      id,
      mode: "alert",
      category_id: ANNOUNCEMENTS,
      prevNextListIds: posts.map((post) => post.id),
      prevNextList: true,
    });
  const width = Common.scaleWidth - 2 * MARGIN;
  return (
    <TileRow
      items={posts}
      width={width}
      keyOf={(post) => String(post.id)}
      draw={(post) => <Announcement post={post} width={width} onPress={() => open(post.id)} />}
    />
  );
}

function Announcement({ post, width, onPress }: { post: Post; width: number; onPress: () => void }) {
  const { theme, themeStyles } = useCurrentTheme();
  const { buttonColors, shapes } = themeStyles;
  const { t, tf } = useLang("common");
  const date = post.publication_date ?? "";
  const month = t("month_names_short")[Number(date.slice(5, 7)) - 1];
  const time = date.slice(-5).trim();
  const title = `${tf(post, "title") ?? ""}...`;
  const day = date && `${Number(date.slice(8, 10))}.${date.slice(5, 7)}.${date.slice(0, 4)}`;
  return (
    <Pressable
      role="button"
      aria-label={day ? `${title} ${day}, ${time}` : title}
      onPress={onPress}
      style={[styles.tile, { width }, getElevationShadowStyle(4, 0.2)]}
    >
      <TileGround
        picture={pictures[theme === "day" ? "placeholder/tile-day" : "placeholder/tile-night"]}
        style={styles.ground}
      >
        <Icon picture="common/bell" style={styles.bell} tintColor={buttonColors.noticeable} />
        <View style={styles.date}>
          <Text colour="light" style={styles.small}>
            {month}
          </Text>
          <Text weight="bold" colour="light" style={styles.day}>
            {date.slice(8, 10)}
          </Text>
          <Text colour="light" style={styles.small}>
            {date.slice(0, 4)}
          </Text>
          <Text weight="semibold" colour="selectableSelected" style={styles.time}>
            {time}
          </Text>
        </View>
        <View style={[styles.separator, { backgroundColor: shapes.subline }]} />
        <Text weight="semibold" numberOfLines={3} colour="light" style={styles.title}>
          {title}
        </Text>
      </TileGround>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { height: 110, borderRadius: 14 },
  ground: { flex: 1, flexDirection: "row", alignItems: "center" },
  bell: { position: "absolute", left: -14, top: 25, width: 60, height: 60, opacity: 0.1 },
  date: { width: 76, alignItems: "center" },
  small: { fontSize: 12, lineHeight: 15 },
  day: { fontSize: 24, lineHeight: 28 },
  time: { fontSize: 14, lineHeight: 20 },
  separator: { width: 1, height: 70 },
  title: {
    flex: 1,
    paddingHorizontal: 14,
    fontSize: 17,
    lineHeight: 23,
  },
});
