import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { sharedStyles } from "@/ui/styles";

interface Props {
  isFreeOnly: boolean;
  onApply: (isFreeOnly: boolean) => void;
}

/** Nothing applies before the button is pressed. */
export function Filters({ isFreeOnly, onApply }: Props) {
  const { t } = useLang("transport");
  const [isTicked, setTicked] = useState(isFreeOnly);
  return (
    <View style={[sharedStyles.container, styles.page]}>
      <CheckboxRow
        text={t.text("show_free_only")}
        textStyle={styles.text}
        centerVertical
        getValue={() => isTicked}
        onPress={() => setTicked(!isTicked)}
      />
      <AppButton text={t.text("use_filters")} onPress={() => onApply(isTicked)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: "space-between", padding: 20 },
  text: { fontSize: 18, lineHeight: 24 },
});
