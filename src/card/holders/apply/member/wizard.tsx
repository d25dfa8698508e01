import { useEffect, useEffectEvent, useState } from "react";
import type { TextKey } from "@/i18n";
import { useLang } from "@/services/context";
import type { PersonRecord } from "@/services/session";
import { type Form, useForm } from "@/ui/form";
import { type FormFields, useFormFields } from "@/ui/form-fields";
import { tellElsewhere } from "@/ui/screen/tell-elsewhere";
import { useBack, useScreen } from "@/ui/screen/use-screen";
import { loadFamily } from "../../family/queries";
import { Thanks } from "../thanks";
import { AddressStep } from "./address-step";
import { DeclarationsStep } from "./declarations-step";
import { EmailStep } from "./email-step";
import { IdentityStep } from "./identity-step";
import { InterestsStep } from "./interests-step";
import { InvitationStep } from "./invitation-step";
import { KindStep } from "./kind-step";
import {
  isLastStep,
  type Member,
  nobody,
  type Passwords,
  type Road,
  roadOf,
  type Step,
  stepBefore,
} from "./member";
import { nameOf } from "./names";

/** What each step gets from the wizard. */
export interface StepProps {
  /** Who fills this in. */
  person: PersonRecord;
  form: Form<Member>;
  /** A child's, for a login of its own. */
  passwords: FormFields<keyof Passwords>;
  goTo: (step: Step) => void;
  /** The city has what was sent. */
  onDone: () => void;
}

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

interface Props {
  person: PersonRecord;
  onLeave: () => void;
  /** Gets the name under which the step is reported. */
  onStep: (name: string) => void;
}

export function Wizard({ person, onLeave, onStep }: Props) {
  const { t } = useLang("cards");
  const { navigation } = useScreen();
  const form = useForm("CardSubmitPerson", nobody);
  const passwords = useFormFields({ password: "", passwordRepeat: "" });
  /** What the city has got last, while the person is thanked for it. */
  const [sent, setSent] = useState<Member>();
  const step = useStep(form, passwords);

  const name = sent ? nameOf(roadOf(sent), "done") : nameOf(roadOf(form.values), step);
  const tellName = useEffectEvent(onStep);
  useEffect(() => tellName(name), [name]);

  const goTo = (next: Step) => form.set({ step: next });
  useBack(() => {
    const now = { ...form.values, step };
    const earlier = stepBefore(now);
    if (earlier && !(form.isSending && isLastStep(now))) goTo(earlier);
    else onLeave();
  });

  const finish = () => {
    const member = { ...form.values };
    form.end();
    passwords.write({ password: "", passwordRepeat: "" });
    setSent(member);
    loadFamily();
    tellElsewhere(navigation, t.text(thanks[roadOf(member)]));
  };

  if (sent) {
    const road = roadOf(sent);
    /** The next invitation may go to another address. */
    const inviteAgain = () => {
      form.set(sent);
      setSent(undefined);
    };
    const onBack = { invitation: inviteAgain, adult: () => setSent(undefined), child: onLeave }[road];
    return <Thanks text={t.text(thanks[road])} onOk={onLeave} onBack={onBack} />;
  }
  const CurrentStep = steps[step];
  return (
    <CurrentStep key={`${form.number} ${step}`} {...{ person, form, passwords, goTo }} onDone={finish} />
  );
}

/** Whoever comes back with a child's login half entered chooses the password anew. */
function useStep({ values, isSending }: Form<Member>, passwords: FormFields<keyof Passwords>): Step {
  const lacksPassword = values.need_account && !passwords.read().password;
  const isAfterIt = values.step === "interests" && roadOf(values) === "child";
  return isAfterIt && lacksPassword && !isSending ? "identity" : values.step;
}
