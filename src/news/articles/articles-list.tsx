import { DateTime } from "luxon";
import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import type { Id } from "@/services/values";
import { PagedList } from "@/ui/paged-list";
import { PictureTile } from "@/ui/picture-tile";
import { useScreen } from "@/ui/screen/use-screen";
import { SkeletonBone } from "@/ui/skeleton";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { DateBox } from "./date-box";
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

/** On the phone's own clock. */
const dayOf = ({ publication_date_ts: seconds }: ContentPost) =>
  seconds ? `${DateTime.fromSeconds(seconds).toISODate()}` : undefined;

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
        corner={<DateBox day={dayOf(post)} />}
      >
        <Text numberOfLines={3} style={styles.title}>
          {title}
        </Text>
      </PictureTile>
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

const styles = StyleSheet.create({
  card: { alignSelf: "center", marginVertical: 10 },
  title: {
    fontFamily: "overpasssemibold",
    fontSize: 17,
    lineHeight: 23,
    textAlign: "center",
    color: "#ffffff",
  },
});
