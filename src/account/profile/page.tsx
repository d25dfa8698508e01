import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Resting } from "@/ui/form/resting";
import { Icon } from "@/ui/icon";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";

interface Props {
  hint: string;
  isSaving?: boolean;
  children: ReactNode;
}

/** A page of the person editor: an explanation, and below it a form. */
export function Page({ hint, isSaving, children }: Props) {
  const { t } = useLang("cards");
  return (
    <Resting when={isSaving} style={[styles.page, LayoutStyles.get().fieldsContainer]}>
      <View style={styles.info}>
        <Icon picture="common/info" style={styles.sign} />
        <Text kind="strong">{t.text("info")}</Text>
      </View>
      <Text kind="body" style={styles.hint}>
        {hint}
      </Text>
      {children}
    </Resting>
  );
}

export function GroupTitle({ children }: { children: string }) {
  return (
    <Text kind="heading" style={styles.title}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 20, paddingBottom: 60 },
  info: { flexDirection: "row", alignItems: "center", gap: 10 },
  sign: { width: 24, height: 24 },
  hint: { marginTop: 8, marginBottom: 12 },
  title: { marginTop: 20, marginBottom: 4 },
});
