import { agreementAt, staticText } from "@/services/agreements";
import { AgreementRow } from "@/ui/form/agreement-row";
import { StepPage } from "@/ui/form/step-page";
import { useScreen } from "@/ui/screen/use-screen";
import type { AdultDraft } from "./drafts";
import { enteredIn, useFlow, useTexts } from "./flow";
import { individualForm } from "./forms";
import { PersonTitle, Section } from "./page";
import { registrationOf } from "./sending";

/** The last page for a single person; a household goes on with its other members. */
export function AgreementsPage() {
  const { form, account, next, send } = useFlow();
  const { navigation } = useScreen();
  const { text, sayError } = useTexts();
  const { agrees, typeSelected } = form.values;
  const { rules, personalData } = agrees;
  const all = rules && personalData;
  const tick = (ticked: Partial<typeof agrees>) => form.set({ agrees: { ...agrees, ...ticked } });

  const submitAgreements = () => {
    if (!rules || !personalData) return sayError("REGISTRATION_AGREEMENTS_ERROR");
    if (typeSelected === "family") return next();
    const person = individualForm(enteredIn(form).adultsInfo[0] as AdultDraft, agrees, account);
    return send(registrationOf(person));
  };

  return (
    <StepPage onNext={submitAgreements} isBusy={form.isSending}>
      <PersonTitle step={5} />
      <Section text={text("agreements")} />
      <AgreementRow
        mode="up"
        text={text("select_all_agreements")}
        checked={all}
        onChange={() => tick({ all: !all, rules: !all, personalData: !all })}
      />
      <AgreementRow
        mode="middle"
        text={text("agreement_0")}
        checked={rules}
        onChange={() => tick({ rules: !rules })}
        eye={() => navigation?.navigate("FormattedAgreements", agreementAt("application", 0))}
      />
      <AgreementRow
        mode="down"
        text={text("agreement_personal").replace("\n", " ")}
        checked={personalData}
        onChange={() => tick({ personalData: !personalData })}
        eye={() => navigation?.navigate("FormattedAgreements", staticText("personal_data_app"))}
      />
    </StepPage>
  );
}
