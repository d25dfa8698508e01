import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import { Common, getDay, getMonthNumFromTS, getYear } from "@/common";
import { useLang } from "@/services/context";
import type { Id } from "@/services/values";
import { PagedList } from "@/ui/paged-list";
import { PictureTile } from "@/ui/picture-tile";
import { useScreen } from "@/ui/screen/use-screen";
import { SkeletonBone } from "@/ui/skeleton";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import type { ContentPost } from "./post";
import { useCategory, useStarredArticles } from "./queries";

type Scrolled = Pick<ComponentProps<typeof PagedList>, "onScroll">;

interface Props extends Scrolled {
  categoryId: Id;
  /** Its newest posts, if they are known already. */
  first?: { entries: ContentPost[]; since: number };
  /** What an empty list says, in place of "no articles". */
  empty?: string;
}

/** The news of one category, the newest first. */
export function ArticlesList({ categoryId, first, empty, onScroll }: Props) {
  const { t } = useLang("articles");
  const { navigation } = useScreen();
  return (
    <PagedList
      pages={useCategory(categoryId, first)}
      renderItem={({ item }) => (
        <ArticleCard
          post={item}
          onPress={() => navigation?.navigate("Article", { id: item.id, category_id: categoryId })}
        />
      )}
      skeleton={<ArticleCardSkeleton />}
      empty={empty ?? t.text("no_articles")}
      onScroll={onScroll}
    />
  );
}

export function StarredArticles() {
  const { t } = useLang("articles");
  const { navigation } = useScreen();
  const pages = useStarredArticles();
  const open = (id: Id) =>
    navigation?.navigate("Article", {
      id,
      prevNextList: true,
      prevNextListIds: pages.data?.map((post) => post.id),
    });
  return (
    <PagedList
      pages={pages}
      renderItem={({ item }) => <ArticleCard post={item} onPress={() => open(item.id)} />}
      skeleton={<ArticleCardSkeleton />}
      empty={t.text("no_fav_articles")}
    />
  );
}

const HEIGHT = 240;

function ArticleCard({ post, onPress }: { post: ContentPost; onPress: () => void }) {
  const { tf } = useLang();
  const title = tf(post, "title") ?? "";
  return (
    <View style={styles.card}>
      <PictureTile
        image={post.image}
        width={LayoutStyles.get().fieldsContainer.width}
        height={HEIGHT}
        label={title}
        onPress={onPress}
        corner={post.publication_date_ts && <DateBox seconds={post.publication_date_ts} />}
      >
        <Text numberOfLines={3} style={styles.title}>
          {title}
        </Text>
      </PictureTile>
    </View>
  );
}

function DateBox({ seconds }: { seconds: number }) {
  const { t } = useLang("common");
  return (
    <View style={styles.date}>
      <Text style={styles.small}>{t("month_names_short")[getMonthNumFromTS(seconds)]}</Text>
      <Text style={styles.day}>{getDay(seconds)}</Text>
      <Text style={styles.small}>{getYear(seconds)}</Text>
    </View>
  );
}

export const ArticleCardSkeleton = () => (
  <View style={styles.card}>
    <SkeletonBone
      containerStyle={{
        width: LayoutStyles.get().fieldsContainer.width,
        height: HEIGHT * Common.scale,
        borderRadius: 14,
      }}
    />
  </View>
);

const ground = "rgba(12, 32, 62, 0.78)";

const styles = StyleSheet.create({
  card: { alignSelf: "center", marginVertical: 10 },
  title: {
    fontFamily: "overpasssemibold",
    fontSize: 17,
    lineHeight: 23,
    textAlign: "center",
    color: "#ffffff",
  },
  date: {
    position: "absolute",
    width: 56,
    height: 65,
    alignItems: "center",
    justifyContent: "center",
    borderBottomRightRadius: 14,
    backgroundColor: ground,
  },
  small: { fontSize: 12, lineHeight: 15, color: "#ffffff" },
  day: { fontFamily: "overpassbold", fontSize: 22, lineHeight: 27, color: "#ffffff" },
});
