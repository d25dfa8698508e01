import { StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import type { Form } from "@/ui/form";
import { StepPage } from "@/ui/form/step-page";
import { useOpened } from "@/ui/pages";
import { TabStrip } from "@/ui/tab-strip";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import { Attachments } from "./attachments";
import { cleanReference, type Entered, REFERENCE_LENGTH } from "./evidence";
import { Explanation } from "./explanation";
import { RulesRow } from "./rules-row";
import { SendButton } from "./send-button";

export interface ProofPage {
  form: Form<Entered>;
  hasAgreed: boolean;
  isAgreed: boolean;
  onSend: () => Promise<void>;
}

/** The number of the tax office's receipt, or documents. */
export function EvidencePage(props: ProofPage) {
  const { form, hasAgreed, isAgreed, onSend } = props;
  const { t } = useLang("cards");
  const { open } = useOpened();
  const { isByNumber, upo, files } = form.values;
  const kind = isByNumber ? "upo" : "file";
  const isComplete = isByNumber ? upo.length === REFERENCE_LENGTH : files.length > 0;
  return (
    <StepPage
      isBusy={form.isSending}
      buttons={<SendButton isReady={isComplete && isAgreed} isSending={form.isSending} onPress={onSend} />}
    >
      <TabStrip
        tabs={(["upo", "file"] as const).map((key) => ({ key, title: t.text(`pit_submitter.form.${key}`) }))}
        chosen={kind}
        onChoose={(chosen) => form.set({ isByNumber: chosen === "upo" })}
      />
      <Text kind="heading" style={styles.text}>
        {t.text(`pit_submitter.form.${kind}_title`)}
      </Text>
      <Text kind="body" style={styles.text}>
        {t.text(`pit_submitter.form.${kind}_text`)}
      </Text>
      <Pressable
        role="link"
        onPress={() => open(<Explanation isAboutNumber={isByNumber} />)}
        hitSlop={8}
        style={styles.text}
      >
        <Text kind="body" colour="blueLight" style={styles.link}>
          {t.text(`pit_submitter.form.${kind}_info`)}
        </Text>
      </Pressable>
      {isByNumber ? <ReferenceNumber form={form} /> : <Attachments form={form} />}
      <RulesRow {...{ hasAgreed, isAgreed }} onAgree={(agreed) => form.set({ isAgreed: agreed })} />
    </StepPage>
  );
}

function ReferenceNumber({ form }: { form: Form<Entered> }) {
  const { t } = useLang("cards");
  const check = () =>
    form.values.upo.length !== REFERENCE_LENGTH &&
    form.showErrors({ upo: t.text("pit_submitter.form.upo_error") });
  return (
    <>
      <Text kind="body" style={styles.text}>{`${t.text("pit_submitter.form.upo_field")}:`}</Text>
      <TextField
        {...form.field("upo")}
        placeholder={t.text("pit_submitter.form.upo_hint")}
        icon="common/attachment"
        formatText={cleanReference}
        onChange={(upo) => form.set({ upo })}
        onBlur={check}
      />
    </>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: 14 },
  link: { textDecorationLine: "underline" },
});
