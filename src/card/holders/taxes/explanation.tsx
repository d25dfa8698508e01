import { StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { openLink } from "@/services/links";
import { AppButton } from "@/ui/app-button";
import { useBack } from "@/ui/screen/use-screen";
import { StepPage } from "@/ui/step-page";
import { Text } from "@/ui/text";

interface Props {
  /** Where the number stands; else which documents are needed. */
  isAboutNumber: boolean;
  /** Of the instruction on the web. */
  address: string;
  onClose: () => void;
}

/** Helps to find what is asked for. */
export function Explanation({ isAboutNumber, address, onClose }: Props) {
  const { t } = useLang("cards");
  useBack(onClose);
  const about = isAboutNumber ? "upo_info" : "file_info";
  return (
    <StepPage buttons={<AppButton text={t.text("back", "common").toUpperCase()} onPress={onClose} />}>
      <Text kind="title">{t.text(`pit_submitter.${about}.title`)}</Text>
      {(["text_1", "text_2", "text_3"] as const).map((text) => (
        <Text key={text} kind="body" style={styles.text}>
          {t.text(`pit_submitter.${about}.${text}`).replaceAll("&nbsp;", "\u00a0")}
        </Text>
      ))}
      <AppButton
        text={t.text("pit_submitter.submitted.instruction")}
        mode="framed"
        onPress={() => openLink(address)}
        style={styles.text}
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({ text: { marginTop: 16 } });
