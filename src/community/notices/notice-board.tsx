import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { NothingCame } from "@/ui/nothing-came";
import { outOfReach } from "@/ui/out-of-reach";
import type { Steps } from "@/ui/steps";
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

/** From its categories to a notice. What one comes back to is as it was left: it lies underneath. */
export function NoticeBoard({ steps, onBack }: Props) {
  const { data: tree, alert, refetch } = useCategories();
  const taken = steps.use();
  if (!tree) return alert ? <NothingCame text={alert} onRetry={refetch} leadsOut /> : <CategoriesSkeleton />;

  const draw = (step: Step): ReactNode => {
    if ("file" in step) return <AttachmentView attachment={step.file} onLeave={onBack} />;
    if ("linkOf" in step) return <LinkForm noticeId={step.linkOf} onSent={onBack} />;
    if ("notice" in step) return <NoticePager first={step.notice} onOpen={steps.go} />;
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

function Layer({ isCovered, children }: { isCovered: boolean; children: ReactNode }) {
  const { bgGradientColorsFilling } = useCurrentTheme().themeStyles;
  return (
    <LinearGradient colors={bgGradientColorsFilling} style={StyleSheet.absoluteFill}>
      <View style={styles.layer} {...outOfReach(isCovered)}>
        {children}
      </View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
