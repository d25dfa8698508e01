import { StyleSheet } from "react-native";
import { getFillingsCategories } from "@/common";
import { useLang } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { StepPage } from "@/ui/form/step-page";
import { Icon } from "@/ui/icon";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import type { ReportCategory } from "../report";
import type { StepProps } from "./entered";

export function CategoryStep({ form }: StepProps) {
  const choose = (category: ReportCategory) => {
    const isSame = category.id === form.values.category?.id;
    form.set({ category, type: isSame ? form.values.type : null });
    form.go("type");
  };
  return (
    <StepPage>
      {getFillingsCategories().map((category) => (
        <CategoryRow key={category.id} category={category} onPress={() => choose(category)} />
      ))}
    </StepPage>
  );
}

function CategoryRow({ category, onPress }: { category: ReportCategory; onPress: () => void }) {
  const { t } = useLang("fillings");
  return (
    <>
      <Pressable role="button" onPress={onPress} style={styles.row}>
        <Icon picture={category.iconPng} style={styles.icon} />
        <Text kind="entry" style={styles.title}>
          {t.word("categories", category.title.trim())}
        </Text>
      </Pressable>
      <Separator />
    </>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 64, flexDirection: "row", alignItems: "center", gap: 20, paddingHorizontal: 10 },
  icon: { width: 40, height: 40 },
  title: { flexShrink: 1 },
});
