import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { SendWithConsent } from "@/ui/send-with-consent";
import { StepPage } from "@/ui/step-page";
import { Text } from "@/ui/text";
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
      {upload_step > 0 && <Progress done={upload_step} of={pictures.length} />}
    </StepPage>
  );
}

function Progress({ done, of }: { done: number; of: number }) {
  const { fontColors, shapes } = useCurrentTheme().themeStyles;
  return (
    <View
      accessible
      role="progressbar"
      aria-label={`${done} / ${of}`}
      aria-valuenow={done}
      aria-valuemax={of}
    >
      <Text style={[styles.count, { color: fontColors.light }]}>{`${done} / ${of}`}</Text>
      <View style={[styles.bar, { backgroundColor: shapes.semitransparentBorder }]}>
        <View
          style={[styles.done, { width: `${(100 * done) / of}%`, backgroundColor: shapes.activityColor }]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  count: { marginTop: 8, fontFamily: "overpassregular", fontSize: 16, textAlign: "center" },
  bar: { height: 4, marginTop: 8, borderRadius: 2, overflow: "hidden" },
  done: { height: "100%" },
});
