import { ArticleView } from "@/news";
import type { Id } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { useFixedArticle } from "./queries";

export const FixedArticle = ({ id }: { id: Id }) => (
  <Awaited answer={useFixedArticle(id)}>{(post) => <ArticleView post={post} />}</Awaited>
);
