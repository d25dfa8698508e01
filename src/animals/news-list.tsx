import { DateBox } from "@/news";
import { useLang } from "@/services/context";
import { PagedList } from "@/ui/paged-list";
import { useScreen } from "@/ui/screen/use-screen";
import { Card, CardSkeleton } from "./card";
import type { PostCategory } from "./post";
import { useShelterPosts } from "./queries";

export function ShelterNews({ category }: { category: PostCategory }) {
  const { t } = useLang("animals");
  const { navigation } = useScreen();
  return (
    <PagedList
      pages={useShelterPosts(category)}
      renderItem={({ item }) => (
        <Card
          image={item.image}
          name={item.name}
          onPress={() => navigation?.navigate("AnimalArticle", { article: item, among: category })}
          corner={<DateBox day={item.published_at?.slice(0, 10)} />}
        />
      )}
      skeleton={<CardSkeleton />}
      empty={t.text("empty")}
    />
  );
}
