import { ActivityIndicator, StyleSheet, View } from "react-native";
import type { FillingSubcategory } from "@/services/api/fillings";
import { useCurrentTheme, useLang } from "@/services/context";
import { CheckboxRow } from "@/ui/checkbox-row";
import { CachedSvgImage } from "@/ui/icon";
import { StepPage } from "@/ui/step-page";
import { Text } from "@/ui/text";
import type { FillingCategory } from "../filling";
import { useSubcategories } from "../queries";

interface Props {
  category: FillingCategory | null;
  chosen: FillingSubcategory["id"] | null;
  onChoose: (id: FillingSubcategory["id"]) => void;
  onNext: () => void;
}

export function TypeStep({ category, chosen, onChoose, onNext }: Props) {
  const { t } = useLang("fillings");
  const { data: subcategories } = useSubcategories();
  const { fontColors, buttonColors, shapes } = useCurrentTheme().themeStyles;
  return (
    <StepPage onNext={onNext}>
      {category && (
        <View style={styles.category}>
          <CachedSvgImage pngSource={category.iconPng} style={styles.icon} tintColor={buttonColors.icons} />
          <Text kind="heading" colour="light">
            {t.word("categories", category.title.trim())}
          </Text>
        </View>
      )}
      {!subcategories && <ActivityIndicator size="large" color={shapes.activityColor} />}
      <View role="radiogroup">
        {subcategories
          ?.filter(({ parent }) => parent === category?.id)
          .map(({ id, title }) => (
            <CheckboxRow
              key={id}
              radio
              centerVertical
              text={t.word("categories", title)}
              textStyle={[styles.kind, { color: fontColors.light }]}
              getValue={() => id === chosen}
              onPress={() => onChoose(id)}
              style={styles.row}
            />
          ))}
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  category: { alignItems: "center", gap: 8, marginBottom: 20 },
  icon: { width: 64, height: 64 },
  row: { minHeight: 48, marginBottom: 0 },
  kind: { paddingVertical: 12, fontFamily: "overpassregular", fontSize: 16, lineHeight: 21 },
});
