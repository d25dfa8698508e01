import { LinearGradient } from "expo-linear-gradient";
import { Suspense } from "react";
import { PagesOfList } from "@/news";
import { withCommonContext } from "@/services/context";
import { isSameId } from "@/services/values";
import { ScreenBase } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import type { PostCategory, ShelterPost } from "./post";
import { PostView } from "./post-view";
import { useShelterPosts } from "./queries";

/** What the shelter has to tell, and what stands beside it in its list. */
class AnimalArticle extends ScreenBase {
  static componentName = "AnimalArticle";
  backPress = this.leave;

  render() {
    const { article, among = "news" } = this.parameters<"AnimalArticle">();
    return (
      <LinearGradient colors={this.themeStyles.bgGradientColors} style={sharedStyles.container}>
        <Suspense>{article && <Posts key={this.openingNumber} opened={article} among={among} />}</Suspense>
      </LinearGradient>
    );
  }
}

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

export default withCommonContext(AnimalArticle);
