import { agreementAt, staticText } from "@/services/agreements";
import { AgreementRow } from "@/ui/agreement-row";
import { trySendIndividual } from "./city-answers";
import { emptyAdult } from "./drafts";
import { useFlow, useTexts } from "./flow";
import { individualForm } from "./forms";
import { NextButton, Page, PersonTitle, Section } from "./page";

/** The last page for one person; a household goes on with the others. */
export function AgreementsPage() {
  const { state, account, change, next, ask, say, sayError, read } = useFlow();
  const { t, text } = useTexts();
  const { agrees, adultsInfo, typeSelected } = state;
  const { all, rules, personalData } = agrees;
  const tick = (ticked: Partial<typeof agrees>) => change({ agrees: { ...agrees, ...ticked } });

  const submitAgreements = async () => {
    if (!rules || !personalData) return sayError("REGISTRATION_AGREEMENTS_ERROR");
    if (typeSelected === "family") return next();
    const person = individualForm(adultsInfo[0] ?? emptyAdult, agrees, account);
    const refusal = await ask(trySendIndividual(person, t));
    return refusal ? say(refusal) : next({ isSent: true });
  };

  return (
    <Page footer={<NextButton onPress={submitAgreements} />}>
      <PersonTitle step={5} />
      <Section text={text("agreements")} />
      <AgreementRow
        mode="up"
        text={text("select_all_agreements")}
        checked={rules && personalData}
        onChange={() => tick({ all: !all, rules: !all, personalData: !all })}
      />
      <AgreementRow
        mode="middle"
        text={text("agreement_0")}
        checked={rules}
        onChange={() => tick({ rules: !rules })}
        eye={() => read(agreementAt("application", 0))}
      />
      <AgreementRow
        mode="down"
        text={text("agreement_personal").replace("\n", " ")}
        checked={personalData}
        onChange={() => tick({ personalData: !personalData })}
        eye={() => read(staticText("personal_data_app"))}
      />
    </Page>
  );
}
