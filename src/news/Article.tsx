import { screen, useOpeningNumber } from "@/ui/screen";
import { useCaption } from "@/ui/screen/captions";
import { Ground } from "@/ui/screen/ground";
import { ArticlePages } from "./articles/article-pages";

/** One article or announcement, with its neighbours to be swiped. */
export default screen("Article", (opening) => {
  useCaption({ name: opening.mode === "alert" ? "Alert" : "Article" });
  return (
    <Ground>
      <ArticlePages key={useOpeningNumber()} opening={opening} />
    </Ground>
  );
});
