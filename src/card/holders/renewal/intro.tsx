import { StyleSheet } from "react-native";
import { agreementAt } from "@/services/agreements";
import { useLang } from "@/services/context";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import type { PageProps } from "./form";
import { Notice } from "./notice";
import { RenewalPage } from "./page";

export function Intro({ form }: PageProps) {
  const { t } = useLang("cards");
  const { navigation } = useScreen();
  const { isAgreementAccepted } = form.values;
  const text = (name: "agreement_white" | "agreement_blue") => t.text(`submit.intro.${name}`);
  return (
    <RenewalPage mayGoOn={isAgreementAccepted} onNext={() => form.go("form")}>
      <Text kind="small" colour="blueLight">
        {t.text("submit.intro.top")}
      </Text>
      <Text kind="title">{t.text("submit.intro.title_renew")}</Text>
      <Text kind="body">{t.text("submit.intro.text_1")}</Text>
      {(["list_1", "list_2", "list_3"] as const).map((item) => (
        <Text key={item} kind="body">{`• ${t.text(`submit.intro.${item}`)}`}</Text>
      ))}
      <Notice text={t.text("submit.intro.important")} />
      <CheckboxRow
        text={`${text("agreement_white")} ${text("agreement_blue")} *`}
        touchableText={
          <Text kind="body" style={styles.text}>
            {`${text("agreement_white")} `}
            <Text
              role="link"
              colour="blueLight"
              style={styles.link}
              onPress={() => navigation?.navigate("FormattedAgreements", agreementAt("application", 0))}
            >
              {text("agreement_blue")}
            </Text>
            {" *"}
          </Text>
        }
        getValue={() => isAgreementAccepted}
        onPress={() => form.set({ isAgreementAccepted: !isAgreementAccepted })}
      />
    </RenewalPage>
  );
}

const styles = StyleSheet.create({ text: { flex: 1 }, link: { textDecorationLine: "underline" } });
