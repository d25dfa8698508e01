import { StyleSheet } from "react-native";
import { agreementAt } from "@/services/agreements";
import { useLang } from "@/services/context";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";

interface Props {
  /** They were accepted before, which can't be undone here. */
  hasAgreed: boolean;
  isAgreed: boolean;
  onAgree: (isAgreed: boolean) => void;
}

/** Sending a proof requires that the rules of the card are accepted. */
export function RulesRow({ hasAgreed, isAgreed, onAgree }: Props) {
  const { t } = useLang("cards");
  const { navigation } = useScreen();
  const [left, link, right] = (["left", "link", "right"] as const).map((part) =>
    t.text(`pit_submitter.form.card_agreement_box_${part}`),
  );
  return (
    <CheckboxRow
      text={`${left}${link}${right}`}
      getValue={() => isAgreed}
      grayed={hasAgreed}
      onPress={() => !hasAgreed && onAgree(!isAgreed)}
      style={styles.row}
      touchableText={
        <Text
          kind="small"
          role="link"
          style={styles.text}
          onPress={() => navigation?.navigate("FormattedAgreements", agreementAt("application", 0))}
        >
          {left}
          <Text colour="blueLight" style={styles.link}>
            {link}
          </Text>
          {right}
        </Text>
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { marginTop: 24 },
  text: { flex: 1, fontSize: 14, lineHeight: 19 },
  link: { textDecorationLine: "underline" },
});
