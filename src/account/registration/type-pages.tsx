import { pictures } from "@assets/pictures";
import { Image, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { Pressable } from "@/ui/button/pressable";
import { NextButton, StepPage } from "@/ui/form/step-page";
import { Text } from "@/ui/text";
import { useFlow, useTexts } from "./flow";
import { Arrow, Hint, Section } from "./page";

type Type = "single" | "family";

/** Small enough for both kinds to fit on the screen. */
const pictureSize = () => Math.min((Common.scaleHeight - 95) / 2 - 65, Common.scaleWidth - 80);

export function TypePage() {
  const { form, next } = useFlow();
  const { text } = useTexts();
  const choose = (typeSelected: Type) => {
    form.set({ typeSelected });
    next();
  };
  return (
    <StepPage>
      <Section isFirst text={text("type")} />
      {(["single", "family"] as const).map((type) => (
        <Pressable
          key={type}
          role="button"
          aria-label={text(type)}
          onPress={() => choose(type)}
          style={styles.choice}
        >
          <Kind type={type} />
        </Pressable>
      ))}
    </StepPage>
  );
}

/** Explains what the chosen kind of account is for. */
export function ConfirmationPage() {
  const { form, next } = useFlow();
  const { text } = useTexts();
  const { t } = useLang("common");
  const { fontColors } = useCurrentTheme().themeStyles;
  const type = form.values.typeSelected;
  return (
    <StepPage
      buttons={
        <View style={styles.buttons}>
          <NextButton onNext={next} />
          <AppButton
            text={t.text("return").toUpperCase()}
            mode="framed"
            leftIcon={<Arrow picture="common/arrow-left" colour={fontColors.light} />}
            onPress={form.back}
          />
        </View>
      }
    >
      <Kind type={type} isChosen />
      <Hint text={text(type === "single" ? "card_hint" : "card_hint_family")} centred />
    </StepPage>
  );
}

function Kind({ type, isChosen }: { type: Type; isChosen?: boolean }) {
  const { text } = useTexts();
  const { shapes } = useCurrentTheme().themeStyles;
  const size = pictureSize();
  const frame = { width: size, height: size, borderRadius: size / 2, borderColor: shapes.blueBorderColor };
  return (
    <View style={styles.kind}>
      <Image source={pictures[`account/${type}`]} style={[styles.picture, frame]} aria-hidden />
      <Text kind="entry" colour={isChosen ? "blueLight" : "light"} style={styles.caption}>
        {text(type)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flex: 1 },
  choice: { alignSelf: "center" },
  kind: { alignItems: "center" },
  picture: { borderWidth: 2 },
  caption: { marginVertical: 6, textAlign: "center" },
});
