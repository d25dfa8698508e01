import type { DateTime } from "luxon";
import type { ComponentProps, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import type { PersonRecord } from "@/services/session";
import { StepPage as Page } from "@/ui/form/step-page";
import { Text } from "@/ui/text";
import type { VisitForm } from "./choice";

export interface StepProps {
  form: VisitForm;
  person: PersonRecord;
  now: DateTime;
}

interface Props extends ComponentProps<typeof Page> {
  title?: string;
}

export function StepPage({ title, children, ...page }: Props) {
  const { t } = useLang("common");
  return (
    <Page back={t.text("return")} {...page}>
      <View style={styles.content}>
        {title && (
          <Text kind="heading" colour="light">
            {title}
          </Text>
        )}
        {children}
      </View>
    </Page>
  );
}

/** A border around related content. */
export function Frame({ children }: { children: ReactNode }) {
  const { shapes } = useCurrentTheme().themeStyles;
  return <View style={[styles.frame, { borderColor: shapes.blueBorderColor }]}>{children}</View>;
}

export function Lines({ texts }: { texts: readonly string[] }) {
  return texts.map((text) => (
    <View key={text} style={styles.line}>
      <Text kind="body" aria-hidden>
        ●
      </Text>
      <Text kind="body" style={styles.text}>
        {text}
      </Text>
    </View>
  ));
}

const styles = StyleSheet.create({
  content: { gap: 15 },
  frame: { gap: 10, padding: 15, borderWidth: 1, borderRadius: 12 },
  line: { flexDirection: "row", gap: 10 },
  text: { flex: 1 },
});
