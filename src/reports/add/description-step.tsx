import { useLang } from "@/services/context";
import { SendWithConsent } from "@/ui/send-with-consent";
import { SendingProgress } from "@/ui/sending-progress";
import { StepPage } from "@/ui/step-page";
import { TextField } from "@/ui/text-field";

interface Props {
  description: string;
  agreement: boolean;
  isSending: boolean;
  /** How many requests have been answered, of one for each photo. */
  upload_step: number;
  pictures: readonly string[];
  onDescription: (text: string) => void;
  onAgreement: (ticked: boolean) => void;
  onSend: (isAgreed: boolean) => unknown;
}

export function DescriptionStep(props: Props) {
  const { isSending, upload_step, pictures } = props;
  const { t } = useLang("fillings");
  return (
    <StepPage>
      <TextField
        multiline
        multilineHeight={200}
        placeholder={t.text("descr_hint")}
        value={props.description}
        onChange={props.onDescription}
      />
      <SendWithConsent
        position={0}
        ticked={props.agreement}
        onTick={props.onAgreement}
        label={t.text("send", "common")}
        isSending={isSending}
        onSend={props.onSend}
      />
      {upload_step > 0 && <SendingProgress done={upload_step} of={pictures.length} />}
    </StepPage>
  );
}
