import type { ReactNode } from "react";
import { Keyboard, ScrollView, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { AppButton } from "../button/app-button";
import { Separator } from "../separator";
import { LayoutStyles } from "../styles";
import { Text } from "../text";

interface Props {
  onFilter: () => void;
  onClear: () => void;
  children: ReactNode;
}

/** The form of a `Filtered` list: fields, and the buttons to filter by them or to clear them. */
export function FilterForm({ onFilter, onClear, children }: Props) {
  const { t } = useLang("common");
  const { shapes } = useCurrentTheme().themeStyles;
  const act = (action: () => void) => () => {
    Keyboard.dismiss();
    action();
  };
  return (
    <View style={[styles.panel, { backgroundColor: shapes.backgroundColor }]}>
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={[styles.form, LayoutStyles.get().fieldsContainer]}
        keyboardShouldPersistTaps="handled"
      >
        {children}
        <View style={styles.buttons}>
          <AppButton mode="framed" text={t.text("clear")} onPress={act(onClear)} style={styles.button} />
          <AppButton text={t.text("filter")} onPress={act(onFilter)} style={styles.button} />
        </View>
      </ScrollView>
      <Separator />
    </View>
  );
}

/** One field of a `FilterForm`, under its name. */
export function FilterField({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View>
      <Text colour="light" style={styles.label}>
        {label}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexShrink: 1 },
  scroll: { flexGrow: 0 },
  form: { paddingTop: 8, paddingBottom: 4 },
  label: { marginLeft: 20, fontSize: 13, lineHeight: 17 },
  buttons: { flexDirection: "row", gap: 12 },
  button: { flex: 1, width: "auto" },
});
