import { Suspense } from "react";
import { PagesOfList } from "@/news";
import { isSameId } from "@/services/values";
import { screen, useOpeningNumber } from "@/ui/screen";
import { Ground } from "@/ui/screen/ground";
import type { PostCategory, ShelterPost } from "./post";
import { PostView } from "./post-view";
import { useShelterPosts } from "./queries";

/** An article of the shelter. Swiping leads to its neighbours in the list `among`. */
export default screen("AnimalArticle", ({ article, among = "news" }) => {
  const number = useOpeningNumber();
  return (
    <Ground>
      <Suspense>{article && <Posts key={number} opened={article} among={among} />}</Suspense>
    </Ground>
  );
});

function Posts({ opened, among }: { opened: ShelterPost; among: PostCategory }) {
  const list = useShelterPosts(among);
  return (
    <PagesOfList
      list={list}
      first={String(opened.id)}
      draw={({ id, isOnShow }) => (
        <PostView post={list.data?.find((one) => isSameId(one.id, id)) ?? opened} isOnShow={isOnShow} />
      )}
    />
  );
}
