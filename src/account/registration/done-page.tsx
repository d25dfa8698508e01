import { AppButton } from "@/ui/button/app-button";
import { StepPage } from "@/ui/form/step-page";
import { ThanksPicture } from "@/ui/picture/thanks-picture";
import { useTexts } from "./flow";
import { Arrow, Hint, Title } from "./page";

export function DonePage({ isFamily, onEnd }: { isFamily: boolean; onEnd: () => void }) {
  const { t, text } = useTexts();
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
      <ThanksPicture />
    </StepPage>
  );
}
