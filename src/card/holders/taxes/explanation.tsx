import { StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { openLink } from "@/services/links";
import { AppButton } from "@/ui/button/app-button";
import { StepPage } from "@/ui/form/step-page";
import { useOpened } from "@/ui/pages";
import { Text } from "@/ui/text";
import { useInfo } from "./queries";

/** Where to find the number of the receipt, or which documents are needed. */
export function Explanation({ isAboutNumber = false }) {
  const { t } = useLang("cards");
  const { back } = useOpened();
  const address = useInfo().data?.upo_instruction_url;
  const about = isAboutNumber ? "upo_info" : "file_info";
  return (
    <StepPage buttons={<AppButton text={t.text("back", "common").toUpperCase()} onPress={back} />}>
      <Text kind="title">{t.text(`pit_submitter.${about}.title`)}</Text>
      {(["text_1", "text_2", "text_3"] as const).map((text) => (
        <Text key={text} kind="body" style={styles.text}>
          {t.text(`pit_submitter.${about}.${text}`).replaceAll("&nbsp;", "\u00a0")}
        </Text>
      ))}
      {address && (
        <AppButton
          text={t.text("pit_submitter.submitted.instruction")}
          mode="framed"
          onPress={() => openLink(address)}
          style={styles.text}
        />
      )}
    </StepPage>
  );
}

const styles = StyleSheet.create({ text: { marginTop: 16 } });
