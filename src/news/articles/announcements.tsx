import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { useStoredIds } from "@/services/stored-ids";
import type { Id } from "@/services/values";
import { SkeletonBone } from "@/ui/answer/skeleton";
import { Icon } from "@/ui/icon";
import { Card } from "@/ui/list/card";
import { PagedList } from "@/ui/list/paged-list";
import { useScreen } from "@/ui/screen/use-screen";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { ANNOUNCEMENTS, type ContentPost } from "./post";
import { useAnnouncements, useStarredAnnouncements } from "./queries";

type ListProps = ComponentProps<typeof PagedList<ContentPost>>;

/** The list of announcements that hold today. */
export function Announcements({ onScroll }: Pick<ListProps, "onScroll">) {
  const { t } = useLang("articles");
  return <List pages={useAnnouncements()} empty={t.text("no_alerts")} onScroll={onScroll} />;
}

export function StarredAnnouncements() {
  const { t } = useLang("articles");
  return <List pages={useStarredAnnouncements()} empty={t.text("no_fav_alerts")} />;
}

function List(props: Pick<ListProps, "pages" | "empty" | "onScroll">) {
  const { navigation } = useScreen();
  const read = useStoredIds("READ");
  const open = (id: Id) =>
    navigation?.navigate("Article", {
      id,
      mode: "alert",
      category_id: ANNOUNCEMENTS,
      prevNextList: true,
      prevNextListIds: props.pages.data?.map((post) => post.id),
    });
  return (
    <PagedList
      {...props}
      extraData={read}
      renderItem={({ item }) => (
        <Announcement
          post={item}
          isRead={read?.includes(String(item.id)) ?? true}
          onPress={() => open(item.id)}
        />
      )}
      skeleton={<AnnouncementSkeleton />}
    />
  );
}

function Announcement({
  post,
  isRead,
  onPress,
}: {
  post: ContentPost;
  isRead: boolean;
  onPress: () => void;
}) {
  const { buttonColors, fontColors } = useCurrentTheme().themeStyles;
  const { t, tf } = useLang("common");
  return (
    <Card
      role="button"
      onPress={onPress}
      style={[styles.card, { width: LayoutStyles.get().fieldsContainer.width }]}
    >
      <View style={styles.row}>
        {isRead ? (
          <Icon picture="common/check" style={styles.icon} />
        ) : (
          <View
            role="img"
            aria-label={t.text("acc_unread")}
            style={[styles.icon, styles.ring, { borderColor: buttonColors.pink ?? fontColors.pink }]}
          />
        )}
        <Text kind="strong" style={styles.title}>
          {tf(post, "title")}
        </Text>
      </View>
      <View style={styles.row}>
        <Icon picture="common/calendar" style={styles.icon} />
        <Text kind="small">{post.publication_date}</Text>
      </View>
      <Text kind="body">{tf(post, "short")}</Text>
    </Card>
  );
}

const AnnouncementSkeleton = () => (
  <SkeletonBone
    containerStyle={[styles.card, { width: LayoutStyles.get().fieldsContainer.width, height: 150 }]}
  />
);

const styles = StyleSheet.create({
  card: { alignSelf: "center", gap: 8, marginVertical: 10, padding: 16, borderRadius: 14 },
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  icon: { width: 18, height: 18 },
  ring: { borderWidth: 3, borderRadius: 9 },
  title: { flex: 1 },
});
