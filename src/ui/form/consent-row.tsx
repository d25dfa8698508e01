import { StyleSheet } from "react-native";
import { type AgreementFolder, agreementsOf } from "@/services/agreements";
import { type Consents, hasConsented } from "@/services/consents";
import { type Navigation, useLang } from "@/services/context";
import { addNbspToStr } from "@/services/text";
import type { TextReaderParameters } from "../TextReader";
import { CheckboxRow } from "./checkbox-row";

interface Props {
  /** Where the agreement is among the city's: its folder, and the position there. */
  folder: AgreementFolder;
  position: number;
  /** What is agreed to, in place of the city's sentence. */
  text?: string;
  consents?: Consents;
  ticked: boolean;
  onChange: (ticked: boolean) => void;
  navigation?: Navigation;
}

/** Asks for a consent without which a form can't be sent. Who gave it before needn't again, and can't take it back here. */
export function ConsentRow({ folder, position, consents, ticked, onChange, navigation, text }: Props) {
  const { lang } = useLang();
  const agreement = agreementsOf(folder, lang.title)[position];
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
  return (
    <CheckboxRow
      text={addNbspToStr(text ?? agreement?.short ?? "")}
      textStyle={styles.text}
      getValue={() => isGiven || ticked}
      grayed={isGiven}
      onPress={() => !isGiven && onChange(!ticked)}
      infoAction={agreement && read}
    />
  );
}

const styles = StyleSheet.create({ text: { fontSize: 16, lineHeight: 21 } });
