import { useState } from "react";
import { Common } from "@/common";
import type { AlertKey } from "@/i18n";
import { useLang } from "@/services/context";
import { useConsentRow } from "@/ui/form/send-with-consent";
import { SendingProgress } from "@/ui/form/sending-progress";
import { StepPage } from "@/ui/form/step-page";
import { useScreen } from "@/ui/screen/use-screen";
import { TextField } from "@/ui/text-field";
import type { StepProps } from "./entered";
import { complete } from "./sending";

export function DescriptionStep(props: StepProps) {
  const { form } = props;
  const { t } = useLang("fillings");
  const { setAlert } = useScreen();
  /** How many photos the city has answered so far. */
  const [sent, setSent] = useState(0);
  const { isTicked, pictures } = form.values;

  const submit = async () => {
    setSent(0);
    const problem = await complete(props, setSent);
    setSent(0);
    if (problem) Common.setAlert({ alert: problem.alert });
  };

  const [consent, isAgreed] = useConsentRow({
    position: 0,
    ticked: isTicked,
    onTick: (ticked) => form.set({ isTicked: ticked }),
  });
  const send = () => {
    const sayError = (key: AlertKey) => setAlert({ alert: t.text(key, "alerts") });
    if (!form.values.description) return sayError("FILLING_ADD_DESCRIPTION_ERROR");
    if (!isAgreed) return sayError("FILLING_ADD_AGREEMENTS_ERROR");
    return form.send(submit);
  };

  return (
    <StepPage onNext={send} next={t.text("send", "common")} isBusy={form.isSending}>
      <TextField
        {...form.field("description")}
        multiline
        multilineHeight={200}
        placeholder={t.text("descr_hint")}
      />
      {consent}
      {sent > 0 && <SendingProgress done={sent} of={pictures.length} />}
    </StepPage>
  );
}
