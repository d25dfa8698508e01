import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { toggled } from "@/services/values";
import { Pressable } from "@/ui/button/pressable";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { bases, features, type PageProps } from "./form";
import { Notice } from "./notice";
import { RenewalPage } from "./page";

/** What entitles the holder to the card. Paying taxes here is proved on the next page. */
export function BasisPage({ person, form }: PageProps) {
  const { t } = useLang("cards");
  const { navigation } = useScreen();
  const { basis } = form.values;
  const goOn = () => {
    if (basis.includes("pit")) navigation?.navigate("PITSubmit", { person_id: person.person_id });
    else form.go("features");
  };
  return (
    <RenewalPage mayGoOn={basis.length > 0} onNext={goOn}>
      <Text kind="title">{t.text("submit.basis.title")}</Text>
      {bases.map((one) => (
        <Choice
          key={one}
          title={t.text(`submit.basis.${one}_title`)}
          text={one === "student" ? undefined : t.text(`submit.basis.${one}_text`)}
          isChosen={basis.includes(one)}
          onPress={() => form.set({ basis: toggled(basis, one) })}
        />
      ))}
      <Notice text={t.text("submit.basis.important")} />
    </RenewalPage>
  );
}

export function FeaturesPage({ form }: PageProps) {
  const { t } = useLang("cards");
  const { features: chosen } = form.values;
  return (
    <RenewalPage mayGoOn={chosen.length > 0} onNext={() => form.go("photo")}>
      <Text kind="title">{t.text("submit.features.title")}</Text>
      <Text kind="body">{t.text("submit.features.text")}</Text>
      {features.map((one) => (
        <Choice
          key={one}
          title={t.text(`submit.features.${one}_title`)}
          text={t.text(`submit.features.${one}_text`)}
          isChosen={chosen.includes(one)}
          onPress={() => form.set({ features: toggled(chosen, one) })}
        />
      ))}
      <Notice text={t.text("submit.features.important")} />
    </RenewalPage>
  );
}

interface ChoiceProps {
  title: string;
  text?: string;
  isChosen: boolean;
  onPress: () => void;
}

const Choice = ({ title, text, isChosen, onPress }: ChoiceProps) => (
  <CheckboxRow
    text={title}
    touchableText={
      <Pressable onPress={onPress} accessible={false} tabIndex={-1} style={styles.text}>
        <View>
          <Text kind="strong">{title}</Text>
          {text && <Text kind="small">{text}</Text>}
        </View>
      </Pressable>
    }
    getValue={() => isChosen}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({ text: { flex: 1 } });
