import { DateBox } from "@/news";
import { useLang } from "@/services/context";
import { PagedList } from "@/ui/list/paged-list";
import { CardTitle, PictureCard, PictureCardSkeleton } from "@/ui/list/picture-card";
import { useScreen } from "@/ui/screen/use-screen";
import type { PostCategory } from "./post";
import { useShelterPosts } from "./queries";

export function ShelterNews({ category }: { category: PostCategory }) {
  const { t } = useLang("animals");
  const { navigation } = useScreen();
  return (
    <PagedList
      pages={useShelterPosts(category)}
      renderItem={({ item }) => (
        <PictureCard
          image={item.image}
          onPress={() => navigation?.navigate("AnimalArticle", { article: item, among: category })}
          corner={<DateBox day={item.published_at?.slice(0, 10)} />}
        >
          <CardTitle lines={2}>{item.name}</CardTitle>
        </PictureCard>
      )}
      skeleton={<PictureCardSkeleton />}
      empty={t.text("empty")}
    />
  );
}
