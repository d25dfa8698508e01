import type { ReactNode } from "react";
import { NothingCame } from "@/ui/nothing-came";
import type { Steps } from "@/ui/steps";
import { Layer } from "../layer";
import { AttachmentView } from "./attachment-view";
import { Categories, CategoriesSkeleton } from "./categories";
import { LinkForm } from "./link-form";
import { type Attachment, findCategory, type Notice } from "./notice";
import { NoticeList } from "./notice-list";
import { NoticePager } from "./notice-pager";
import { useCategories } from "./queries";

export type Step =
  { category: string } | { notice: Notice } | { file: Attachment } | { linkOf: Notice["id"] };

interface Props {
  steps: Steps<Step>;
  onBack: () => void;
}

/** From its categories to a notice. */
export function NoticeBoard({ steps, onBack }: Props) {
  const { data: tree, alert, refetch } = useCategories();
  const taken = steps.use();
  if (!tree) return alert ? <NothingCame text={alert} onRetry={refetch} leadsOut /> : <CategoriesSkeleton />;

  /** Where the notice hangs. */
  const categoryOf = (way: readonly Step[]) => {
    const place = way.findLast((step) => "category" in step);
    return place && findCategory(tree, place.category)?.name;
  };
  const draw = (step: Step): ReactNode => {
    if ("file" in step) return <AttachmentView attachment={step.file} onLeave={onBack} />;
    if ("linkOf" in step) return <LinkForm noticeId={step.linkOf} onSent={onBack} />;
    if ("notice" in step)
      return <NoticePager first={step.notice} category={categoryOf(taken)} onOpen={steps.go} />;
    const category = findCategory(tree, step.category);
    if (!category) return null;
    return category.subcategories.length > 0 ? (
      <Categories categories={category.subcategories} onOpen={({ id }) => steps.go({ category: id })} />
    ) : (
      <NoticeList category={category} onOpen={(notice) => steps.go({ notice })} />
    );
  };
  return (
    <>
      <Layer isCovered={taken.length > 0}>
        <Categories categories={tree} onOpen={({ id }) => steps.go({ category: id })} />
      </Layer>
      {taken.map((step, depth) => (
        <Layer key={keyOf(step)} isCovered={depth < taken.length - 1}>
          {draw(step)}
        </Layer>
      ))}
    </>
  );
}

const keyOf = (step: Step) => {
  if ("category" in step) return `category ${step.category}`;
  return "notice" in step ? `notice ${step.notice.id}` : Object.keys(step)[0];
};
