import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { isSameId } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { StepPage } from "@/ui/form/step-page";
import { Icon } from "@/ui/icon";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { useSubcategories } from "../queries";
import type { StepProps } from "./entered";

/** Waste too big for a bin, which has a form of its own in the waste section. */
const BULKY_WASTE = 900;

export function TypeStep({ form }: StepProps) {
  const { t } = useLang("fillings");
  const { navigation, setAlert } = useScreen();
  const kinds = useSubcategories();
  const { category, type } = form.values;
  const goOn = () => {
    if (type === null) setAlert({ alert: t.text("FILLING_ADD_CATEGORY_ERROR", "alerts") });
    else if (isSameId(type, BULKY_WASTE))
      navigation?.navigate("Wastes", { page: 10, page_set_time: Date.now() });
    else form.go("place");
  };
  return (
    <StepPage onNext={goOn}>
      {category && (
        <View style={styles.category}>
          <Icon picture={category.iconPng} style={styles.icon} />
          <Text kind="heading" colour="light">
            {t.word("categories", category.title.trim())}
          </Text>
        </View>
      )}
      <Awaited answer={kinds}>
        {(subcategories) => (
          <View role="radiogroup">
            {subcategories
              .filter(({ parent }) => parent === category?.id)
              .map(({ id, title }) => (
                <CheckboxRow
                  key={id}
                  radio
                  centerVertical
                  text={t.word("categories", title)}
                  textStyle={styles.kind}
                  getValue={() => id === type}
                  onPress={() => form.set({ type: id })}
                  style={styles.row}
                />
              ))}
          </View>
        )}
      </Awaited>
    </StepPage>
  );
}

const styles = StyleSheet.create({
  category: { alignItems: "center", gap: 8, marginBottom: 20 },
  icon: { width: 64, height: 64 },
  row: { minHeight: 48, marginBottom: 0 },
  kind: { paddingVertical: 12, fontSize: 16, lineHeight: 21 },
});
