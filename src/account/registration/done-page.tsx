import { pictures } from "@assets/pictures";
import { Image } from "react-native";
import { AppButton } from "@/ui/button/app-button";
import { StepPage } from "@/ui/form/step-page";
import { LayoutStyles } from "@/ui/styles";
import { useTexts } from "./flow";
import { Arrow, Hint, Title } from "./page";

export function DonePage({ isFamily, onEnd }: { isFamily: boolean; onEnd: () => void }) {
  const { t, text } = useTexts();
  const { width } = LayoutStyles.get().fieldsContainer;
  const [registered, whatNext] = isFamily
    ? (["registered_family", "login_to_submit_card_req_family"] as const)
    : (["registered_single", "login_to_submit_card_req"] as const);
  const signIn = (
    <AppButton
      text={t.text("login", "common").toUpperCase()}
      icon={<Arrow picture="common/arrow-right" />}
      onPress={onEnd}
    />
  );
  return (
    <StepPage buttons={signIn}>
      <Title text={text("thankyou")} />
      <Hint text={`${text(registered)}\n${text(whatNext)}`} centred />
      <Image source={pictures["scene/thanks"]} style={{ width, height: 0.73 * width }} aria-hidden />
    </StepPage>
  );
}
