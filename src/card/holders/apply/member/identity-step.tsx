import { childErrors, MailFields, mayHavePhone, PasswordFields, personalErrors, useCheck } from "@/account";
import { useLang } from "@/services/context";
import { errorText } from "./checks";
import { isChild, type StepProps } from "./member";
import { Box, FormPage, MemberField } from "./parts";

/** Who the new member is. For a child also the contact data, and whether it gets a login of its own. */
export function IdentityStep({ form }: StepProps) {
  const { t } = useLang("cards");
  const { isFree, isChecking } = useCheck(form);
  const { is_foreigner, childPhoneAllowed, need_account } = form.values;
  const child = isChild(form.values);

  /** The PESEL number tells the child's age, and the age whether to ask for a phone number. */
  const setForeigner = (isForeigner: boolean) => {
    const isOldEnough = mayHavePhone({ ...form.values, is_foreigner: isForeigner });
    form.set({ is_foreigner: isForeigner, childPhoneAllowed: child && isOldEnough });
  };
  const check = async () => {
    // The field keeps the focus when the button is tapped, so its `onBlur` hasn't run.
    setForeigner(is_foreigner);
    const typed = form.values;
    const { pesel, phone, email, password, passwordRepeat } = typed;
    const errors: ReturnType<typeof childErrors> = child
      ? childErrors(typed, [], [], errorText(t))
      : personalErrors(typed, [], errorText(t));
    if (form.showErrors(errors)) return;
    if (!child && is_foreigner) return form.go("email");
    const asked = {
      ...(!is_foreigner && { pesel, isChild: child }),
      ...(typed.childPhoneAllowed && { phone }),
      ...(child && need_account && { email, password, repeatPassword: passwordRepeat }),
    };
    const isAccepted = await isFree(asked, `CARDS_SUBMIT_PERSON_${child ? "EMAIL_PHONE_PASSWORD" : "PESEL"}`);
    if (isAccepted) form.go(child ? "interests" : "email");
  };

  const icon = "common/person";
  return (
    <FormPage
      title={t.text(child ? "child" : "adult")}
      subtitle={t.text("personal_info")}
      isBusy={isChecking}
      onNext={check}
    >
      <MemberField {...form.field("name")} placeholder={`${t.text("name1")} *`} icon={icon} />
      <MemberField {...form.field("lastname")} placeholder={`${t.text("lastname1")} *`} icon={icon} />
      <MemberField
        {...form.field("pesel")}
        // Adds the phone field while typing: added on blur, it would move what is being tapped.
        onChange={(pesel) => child && mayHavePhone({ pesel, is_foreigner }) && setForeigner(is_foreigner)}
        onBlur={() => setForeigner(is_foreigner)}
        placeholder={`${t.text(is_foreigner ? "docnum1" : "pesel")} *`}
        keyboardType={is_foreigner ? "default" : "number-pad"}
        icon={icon}
      />
      <Box
        text={t.text("is_foreigner")}
        isTicked={is_foreigner}
        onPress={() => {
          // An error about a PESEL number says nothing about a passport number, and the other way round.
          form.clearErrors("pesel");
          setForeigner(!is_foreigner);
        }}
      />
      {child && childPhoneAllowed && (
        <MemberField
          {...form.field("phone")}
          placeholder={t.text("phone")}
          keyboardType="phone-pad"
          icon="common/phone"
        />
      )}
      {child && (
        <Box
          text={t.text("need_account")}
          isTicked={need_account}
          onPress={() => form.set({ need_account: !need_account })}
        />
      )}
      {child && need_account && (
        <>
          <MailFields fields={form} />
          <PasswordFields fields={form} />
        </>
      )}
    </FormPage>
  );
}
