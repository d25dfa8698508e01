import { StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import type { Form } from "@/ui/form";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { StepPage } from "@/ui/form/step-page";
import { Text } from "@/ui/text";
import type { Entered } from "./evidence";
import { SendButton } from "./send-button";

/** Online or at a counter. */
export function MethodPage({ form }: { form: Form<Entered> }) {
  const { t } = useLang("cards");
  const { method } = form.values;
  const goOn = () => form.go(method === "offline" ? "point" : "evidence");
  return (
    <StepPage buttons={<SendButton isReady={Boolean(method)} onPress={goOn} />}>
      <Text kind="title">{t.text("pit_submitter.intro.title")}</Text>
      <Text kind="body" style={styles.text}>
        {t.text("pit_submitter.intro.text")}
      </Text>
      <Text kind="heading" style={styles.text}>{`${t.text("pit_submitter.intro.options")}:`}</Text>
      {(["online", "offline"] as const).map((one) => {
        const choose = () => form.set({ method: one });
        return (
          <CheckboxRow
            key={one}
            radio
            text={t.text(`pit_submitter.intro.${one}`)}
            getValue={() => method === one}
            onPress={choose}
            style={styles.method}
            touchableText={
              <Pressable style={styles.texts} onPress={choose} accessible={false} tabIndex={-1}>
                <Text kind="strong">{t.text(`pit_submitter.intro.${one}`)}</Text>
                <Text kind="small">{t.text(`pit_submitter.intro.${one}_text`)}</Text>
              </Pressable>
            }
          />
        );
      })}
    </StepPage>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: 16 },
  method: { marginTop: 18 },
  texts: { flex: 1, gap: 4 },
});
