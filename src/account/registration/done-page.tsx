import { AppButton } from "@/ui/button/app-button";
import { ThanksPage } from "@/ui/form/thanks-page";
import { useTexts } from "./flow";
import { Arrow } from "./page";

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
    <ThanksPage title={text("thankyou")} text={`${text(registered)}\n${text(whatNext)}`} button={signIn} />
  );
}
