import type { AlertKey } from "@/i18n";
import { hasConsented } from "@/services/consents";
import { useLang } from "@/services/context";
import { addNbspToStr } from "@/services/text";
import type { Form } from "@/ui/form";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { SendingProgress } from "@/ui/form/sending-progress";
import { StepPage } from "@/ui/form/step-page";
import { useConsents } from "@/ui/form/use-consents";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import type { Entered } from "./sending";

const SHORTEST = 10;

interface Props {
  form: Form<Entered>;
  onSend: () => Promise<void>;
}

export function DescriptionStep({ form, onSend }: Props) {
  const { t } = useLang("trees");
  const { navigation, setAlert } = useScreen();
  const { data: consents } = useConsents();
  const { agreement, upload_step, pictures, plant_id } = form.values;
  const hasAgreed = hasConsented(consents, "plant_tree", 0);
  const send = () => {
    const { description } = form.values;
    const say = (key: AlertKey) => setAlert({ alert: t.text(key, "alerts") });
    if (description.length < SHORTEST) return say("PLANT_TREE_ADD_DESCRIPTION_ERROR");
    if (!agreement && !hasAgreed) return say("PLANT_TREE_ADD_AGREEMENT_ERROR");
    return form.send(onSend);
  };
  const field = form.field("description");
  return (
    <StepPage onBack={form.back} onNext={send} isBusy={form.isSending}>
      <Text kind="body">{`${t.text("descr")}...`}</Text>
      <TextField
        {...field}
        readonly={field.readonly || Boolean(plant_id)}
        placeholder={t.text("descr_hint")}
        multiline
        multilineHeight={160}
      />
      <CheckboxRow
        text={addNbspToStr(`${t.text("agreement")} *`)}
        getValue={() => hasAgreed || agreement}
        grayed={hasAgreed}
        onPress={() => !hasAgreed && form.set({ agreement: !agreement })}
        infoAction={() => navigation?.navigate("PlantTreeAgreementsWrapper")}
      />
      {form.isSending && upload_step > 0 && <SendingProgress done={upload_step} of={pictures.length} />}
    </StepPage>
  );
}
