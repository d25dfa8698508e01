import { Common } from "@/common";
import { messageOf } from "@/services/ask";
import { useLang } from "@/services/context";
import { useScreen } from "@/ui/screen/use-screen";
import { useFamily } from "../../family/queries";
import type { StepProps } from "./member";
import { FormPage, Hint, MemberField } from "./parts";
import { invitationOf } from "./registration";

/** Invites an adult who has an account already, by e-mail. */
export function InvitationStep({ form, deliver }: StepProps) {
  const { t } = useLang("cards");
  const { setAlert } = useScreen();
  const { data: family } = useFamily({ isQuiet: true });

  const send = async () => {
    if (!form.values.email)
      return setAlert({
        alertTitle: t.text("CARDS_SUBMIT_PERSON_EMAIL_ERROR_TITLE", "alerts"),
        alert: t.text("CARDS_SUBMIT_PERSON_EMAIL_ERROR", "alerts"),
      });
    const problem = await deliver(invitationOf(form.values, family));
    if (!problem) return;
    const title = t.text("CARDS_SUBMIT_PERSON_WELCOME_NETWORK_FAILED_ERROR_TITLE", "alerts");
    Common.setAlert(messageOf(problem, title));
  };

  return (
    <FormPage
      title={t.text("attach")}
      isBusy={form.isSending}
      next={t.text("attach", "common")}
      onNext={() => form.send(send)}
    >
      <Hint text={t.text("attach_text")} />
      <Hint text={t.text("invite")} isStrong />
      <MemberField
        {...form.field("email")}
        placeholder={`${t.text("email_hint")} *`}
        keyboardType="email-address"
        icon="common/mail"
      />
    </FormPage>
  );
}
