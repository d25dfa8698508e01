import { CheckboxRow } from "@/ui/form/checkbox-row";
import type { FormFields } from "@/ui/form/form-fields";
import { Private } from "@/ui/private";
import { TextField } from "@/ui/text-field";
import { mayHavePhone } from "./checks";
import type { ChildDraft } from "./drafts";
import { useTexts } from "./flow";
import { InterestFields } from "./interests-page";
import { MailFields, PasswordFields } from "./login-fields";
import { consentStyle, Hint, Section } from "./page";

interface Props {
  number: number;
  child: FormFields<ChildDraft>;
}

export function ChildBlock({ number, child }: Props) {
  const { text } = useTexts();
  const { is_foreigner, childPhoneAllowed, need_account } = child.values;

  /** The national number tells the child's age, and so whether to ask for a telephone. */
  const setForeigner = (isForeigner: boolean) => {
    const isAllowed = mayHavePhone({ ...child.values, is_foreigner: isForeigner });
    const phone = isAllowed ? child.values.phone : "";
    child.set({ is_foreigner: isForeigner, childPhoneAllowed: isAllowed, phone });
  };

  const icon = "common/person";
  return (
    <>
      <Section text={`${text("child")} ${number}`} />
      <TextField {...child.field("name")} placeholder={`${text("name")} *`} icon={icon} />
      <TextField {...child.field("lastname")} placeholder={`${text("lastname")} *`} icon={icon} />
      <TextField
        {...child.field("pesel")}
        // The telephone's field has to appear while typing: later it would push away what the user is about to press.
        onChange={(pesel) => mayHavePhone({ pesel, is_foreigner }) && child.set({ childPhoneAllowed: true })}
        onBlur={() => setForeigner(is_foreigner)}
        placeholder={`${text(is_foreigner ? "docnum" : "pesel")} *`}
        keyboardType={is_foreigner ? "default" : "number-pad"}
        icon={icon}
      />
      <Private>
        <CheckboxRow
          text={text("is_foreigner_3rd")}
          textStyle={consentStyle}
          getValue={() => is_foreigner}
          onPress={() => {
            child.clearErrors("pesel");
            setForeigner(!is_foreigner);
          }}
        />
      </Private>
      {childPhoneAllowed && (
        <TextField
          {...child.field("phone")}
          textContentType="none"
          placeholder={text("phone")}
          keyboardType="phone-pad"
          icon="common/phone"
        />
      )}
      <Private>
        <CheckboxRow
          text={text("has_child_acc")}
          textStyle={consentStyle}
          getValue={() => need_account}
          onPress={() => child.set({ need_account: !need_account })}
        />
      </Private>
      {need_account && (
        <>
          <MailFields fields={child} />
          <PasswordFields fields={child} />
          <Hint text={text("password_hint")} />
        </>
      )}
      <Section text={text("interests")} />
      <InterestFields person={child} consent={text("agreement_newsletter")} />
    </>
  );
}
