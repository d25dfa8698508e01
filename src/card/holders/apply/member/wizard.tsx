import { useLayoutEffect } from "react";
import type { TextKey } from "@/i18n";
import { useLang } from "@/services/context";
import type { PersonRecord } from "@/services/session";
import { AppButton } from "@/ui/button/app-button";
import { useForm } from "@/ui/form";
import { RestingForm } from "@/ui/form/resting-form";
import { ThanksPage } from "@/ui/form/thanks-page";
import { useDelivery } from "@/ui/form/use-delivery";
import { useCaption } from "@/ui/screen/captions";
import { useScreen } from "@/ui/screen/use-screen";
import { loadFamily } from "../../family/queries";
import { AddressStep } from "./address-step";
import { DeclarationsStep } from "./declarations-step";
import { EmailStep } from "./email-step";
import { IdentityStep } from "./identity-step";
import { InterestsStep } from "./interests-step";
import { InvitationStep } from "./invitation-step";
import { KindStep } from "./kind-step";
import { emptyMember, type Road, roadOf } from "./member";
import { nameOf } from "./names";
import { findMember } from "./registration";

const steps = {
  kind: KindStep,
  invitation: InvitationStep,
  declarations: DeclarationsStep,
  identity: IdentityStep,
  email: EmailStep,
  address: AddressStep,
  interests: InterestsStep,
};

const thanks: Record<Road, TextKey<"cards">> = {
  invitation: "invitation_sent",
  adult: "account_created",
  child: "child_added",
};

export function Wizard({ person }: { person: PersonRecord }) {
  const { t } = useLang("cards");
  const { leave } = useScreen();
  const form = useForm("CardSubmitPerson", emptyMember);
  const road = roadOf(form.values);
  const text = t.text(thanks[road]);
  useCaption({ name: nameOf(road, form.hasEnded ? "done" : form.step) });

  // After the screen was closed, the password for a child's login has to be entered again.
  const lacksPassword = road === "child" && form.values.need_account && !form.values.password;
  const mustGoBack = form.step === "interests" && lacksPassword && !form.isResting && !form.hasEnded;
  useLayoutEffect(() => {
    if (mustGoBack) form.go("identity");
  }, [form, mustGoBack]);

  const deliver = useDelivery(form, {
    find: findMember(t, form),
    onDone() {
      form.end(text);
      loadFamily();
    },
  });

  if (form.hasEnded) {
    /** Back to the address, for another invitation. */
    const inviteAgain = () => form.go("invitation");
    const onBack = { invitation: inviteAgain, adult: () => form.end(), child: leave }[road];
    const ok = <AppButton text="OK" onPress={leave} />;
    return <ThanksPage title={t.text("thankyou")} text={text} button={ok} onBack={onBack} />;
  }
  const Step = steps[form.step];
  return (
    <RestingForm form={form}>
      <Step key={form.step} {...{ person, form, deliver }} />
    </RestingForm>
  );
}
