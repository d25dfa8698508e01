import { Common } from "@/common";
import type { Translator } from "@/i18n";
import { answers } from "@/services/answers";
import { api } from "@/services/api";
import { ask, isDone } from "@/services/ask";
import { from, number } from "@/services/replies";
import type { Id } from "@/services/values";

/** The id of the card's rules among the city's agreements. */
const RULES = 30;
const FAILED = "AGREEMENTS_NETWORK_FAILED_ERROR";

/** Accepts the rules of the card. True when the city has noted it; otherwise a message has said why not. */
export async function acceptRules(t: Translator, personId?: Id): Promise<boolean> {
  const { problem } = await ask(
    t,
    api.cards.setPersonAgreement({ agreementId: RULES, personId }),
    [FAILED, "AGREEMENTS_NETWORK_UKNNOWN_ERROR"],
    from({ agreement: { status: number } }, ({ agreement }) => isDone(agreement.status, 1)),
  );
  // In doubt, it can be accepted once more. What was to follow hasn't been sent.
  if (problem)
    Common.setAlert({ alert: problem.why === "in doubt" ? t.text(FAILED, "alerts") : problem.alert });
  else answers.invalidateQueries({ queryKey: ["consents"] });
  return !problem;
}
