import { hasConsented } from "@/services/consents";
import { useLang } from "@/services/context";
import { type Id, isSameId } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { NothingCame } from "@/ui/answer/nothing-came";
import { together } from "@/ui/answer/together";
import { useForm } from "@/ui/form";
import { RestingForm } from "@/ui/form/resting-form";
import { useConsents } from "@/ui/form/use-consents";
import { useDelivery } from "@/ui/form/use-delivery";
import { Pages } from "@/ui/pages";
import { acceptRules } from "../rules";
import type { Entered } from "./evidence";
import { EvidencePage } from "./evidence-page";
import { MethodPage } from "./method-page";
import { Outcome, titleOf } from "./outcome";
import { PointPage } from "./point-page";
import { type PitInfo, type PitVerificationPoint, useHolder, useInfo, usePoints } from "./queries";
import { findProof, sayProblem, storeProof, submissionOf, withdraw } from "./sending";
import { loadTaxStatus, type PitRequestStatus, type Subject, useTaxStatus } from "./status";

const nothingYet: Entered = {
  way: ["method"],
  method: undefined,
  point: undefined,
  isByNumber: true,
  upo: "",
  files: [],
  isAgreed: false,
};

/** Loads everything that the steps need. */
export function TaxProof({ personId }: { personId: Id }) {
  const { t } = useLang("cards");
  const holder = useHolder(personId);
  const status = useTaxStatus(personId, holder.data?.card_info?.id);
  return (
    <Awaited answer={together(holder, status, usePoints(), useInfo(), useConsents())}>
      {([{ card_info }, status, points, info, consents]) =>
        card_info?.id ? (
          <Pages>
            <Steps
              subject={{ personId, cardRequestId: card_info.id }}
              hasAgreed={hasConsented(consents, "application", 0)}
              {...{ status, points, info }}
            />
          </Pages>
        ) : (
          <NothingCame text={t.text("pit_submitter.errors.no_data")} onRetry={holder.refetch} />
        )
      }
    </Awaited>
  );
}

interface Props {
  subject: Subject;
  status: PitRequestStatus;
  points: readonly PitVerificationPoint[];
  info: PitInfo;
  /** The rules of the card have been accepted before. */
  hasAgreed: boolean;
}

const KNOWN = ["pending", "processing", "verified"];

/** From choosing a method to the state of the proof. */
function Steps({ subject, status, points, info, hasAgreed }: Props) {
  const { t } = useLang("cards");
  const form = useForm<Entered>(`TaxProof ${subject.personId}`, nothingYet);
  const { method, isByNumber, point } = form.values;

  const deliver = useDelivery(form, {
    find: findProof(subject, form),
    onDone: async (answer) => form.end(t.text(titleOf(await storeProof(subject, form, answer)))),
  });
  const send = () =>
    form.send(async () => {
      if (!hasAgreed && !(await acceptRules(t))) return;
      const problem = await deliver(submissionOf(subject, form.values, status));
      if (!problem) return;
      sayProblem(t, problem);
      // A refusal may mean that there is a request already. This loads it, and the page shows it.
      loadTaxStatus(subject);
    });
  const takeBack = async () => {
    if (await withdraw(t, subject)) form.end();
  };

  if (form.hasEnded || KNOWN.includes(`${status.status}`))
    return (
      <Outcome
        {...{ subject, status, info }}
        isFollowed={form.hasEnded && method === "online" && isByNumber}
        point={form.hasEnded ? points.find(({ id }) => isSameId(id, point)) : undefined}
        onWithdraw={takeBack}
      />
    );
  const page = { form, hasAgreed, isAgreed: hasAgreed || form.values.isAgreed, onSend: send };
  return (
    <RestingForm form={form}>
      {form.step === "evidence" && <EvidencePage {...page} />}
      {form.step === "point" && <PointPage {...page} points={points} />}
      {form.step === "method" && <MethodPage form={form} />}
    </RestingForm>
  );
}
