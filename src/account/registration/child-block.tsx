import { CheckboxRow } from "@/ui/form/checkbox-row";
import { Private } from "@/ui/private";
import { TextField } from "@/ui/text-field";
import { mayHavePhone } from "./checks";
import type { ChildDraft } from "./drafts";
import { type fieldsOf, useTexts } from "./flow";
import { InterestFields } from "./interests-page";
import { MailFields, PasswordFields } from "./login-fields";
import { consentStyle, Hint, Section } from "./page";

interface Props {
  number: number;
  child: ChildDraft;
  fields: ReturnType<typeof fieldsOf<ChildDraft>>;
  change: (changes: Partial<ChildDraft>) => void;
}

export function ChildBlock({ number, child, fields, change }: Props) {
  const { text } = useTexts();
  const { is_foreigner, childPhoneAllowed, need_account } = child;

  /** The national number tells the child's age, and so whether to ask for a telephone. */
  const setForeigner = (isForeigner: boolean) => {
    const isAllowed = mayHavePhone({ ...fields.read(), is_foreigner: isForeigner });
    if (!isAllowed) fields.write({ phone: "" });
    change({ is_foreigner: isForeigner, childPhoneAllowed: isAllowed });
  };

  const icon = "common/person";
  return (
    <>
      <Section text={`${text("child")} ${number}`} />
      <TextField {...fields.field("name")} placeholder={`${text("name")} *`} icon={icon} />
      <TextField {...fields.field("lastname")} placeholder={`${text("lastname")} *`} icon={icon} />
      <TextField
        {...fields.field("pesel")}
        // The telephone's field has to appear while typing: later it would push away what the user is about to press.
        onChange={(pesel) => mayHavePhone({ pesel, is_foreigner }) && change({ childPhoneAllowed: true })}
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
            fields.clearErrors("pesel");
            setForeigner(!is_foreigner);
          }}
        />
      </Private>
      {childPhoneAllowed && (
        <TextField
          {...fields.field("phone")}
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
          onPress={() => change({ need_account: !need_account })}
        />
      </Private>
      {need_account && (
        <>
          <MailFields fields={fields} />
          <PasswordFields fields={fields} />
          <Hint text={text("password_hint")} />
        </>
      )}
      <Section text={text("interests")} />
      <InterestFields person={child} change={change} consent={text("agreement_newsletter")} />
    </>
  );
}
