import { StyleSheet } from "react-native";
import { useCommon } from "@/common";
import { type AgreementFolder, agreementsOf } from "@/services/agreements";
import { type Consents, hasConsented } from "@/services/consents";
import { type Navigation, useLang } from "@/services/context";
import { addNbspToStr } from "@/services/text";
import { MissingText } from "../answer/missing-text";
import type { TextReaderParameters } from "../TextReader";
import { CheckboxRow } from "./checkbox-row";

interface Props {
  /** Which of the city's agreements it is: its folder, and its position there. */
  folder: AgreementFolder;
  position: number;
  /** In place of the city's own sentence. */
  text?: string;
  consents?: Consents;
  ticked: boolean;
  onChange: (ticked: boolean) => void;
  navigation?: Navigation;
}

/** The consent without which a form can't be sent. If it was given before, it is ticked and can't be taken back here. */
export function ConsentRow({ folder, position, consents, ticked, onChange, navigation, text }: Props) {
  const { lang } = useLang();
  const agreement = useCommon(() => agreementsOf(folder, lang.title)[position]);
  const isGiven = hasConsented(consents, folder, position);
  const read = () => {
    const parameters: TextReaderParameters = {
      subtitle: "",
      getTranslatedContent: (language) => {
        const { title, textFormatted } = agreementsOf(folder, language)[position] ?? {};
        return { title, innerTitle: title, textFormatted };
      },
    };
    navigation?.navigate("TextReader", parameters);
  };
  const sentence = text ?? agreement?.short;
  // Without its text nobody can give the consent.
  if (!sentence) return isGiven ? null : <MissingText of="agreements" />;
  return (
    <CheckboxRow
      text={addNbspToStr(sentence)}
      textStyle={styles.text}
      getValue={() => isGiven || ticked}
      grayed={isGiven}
      onPress={() => !isGiven && onChange(!ticked)}
      infoAction={agreement && read}
    />
  );
}

const styles = StyleSheet.create({ text: { fontSize: 16, lineHeight: 21 } });
