import { useState } from "react";
import { hasConsented } from "@/services/consents";
import { useLang } from "@/services/context";
import type { Id } from "@/services/values";
import { Busy } from "@/ui/busy";
import { useForm } from "@/ui/form";
import { NothingCame } from "@/ui/nothing-came";
import { tellElsewhere } from "@/ui/screen/tell-elsewhere";
import { Back, useScreen } from "@/ui/screen/use-screen";
import { useConsents } from "@/ui/use-consents";
import { acceptRules } from "../rules";
import type { Entered } from "./evidence";
import { EvidencePage } from "./evidence-page";
import { Explanation } from "./explanation";
import { MethodPage } from "./method-page";
import { Outcome, titleOf } from "./outcome";
import { PointPage } from "./point-page";
import { labelOf, type PitInfo, type PitVerificationPoint, useHolder, useInfo, usePoints } from "./queries";
import { type Proof, type Subject, sendProof, withdraw } from "./sending";
import { type PitRequestStatus, useTaxStatus } from "./status";

const nothingYet: Entered = {
  method: undefined,
  point: undefined,
  isByNumber: true,
  upo: "",
  files: [],
  isAgreed: false,
};

/** What there has to be before anything shows. */
export function TaxProof({ personId }: { personId: Id }) {
  const { t } = useLang("cards");
  const holder = useHolder(personId);
  const cardRequestId = holder.data?.card_info?.id;
  const status = useTaxStatus(personId, cardRequestId);
  const points = usePoints();
  const info = useInfo();
  const consents = useConsents();
  const parts = [holder, status, points, info, consents];
  const missing = parts.find(({ data, alert }) => !data && alert);
  if (missing?.alert)
    return (
      <NothingCame
        text={missing.alert}
        onRetry={() => {
          for (const { data, refetch } of parts) if (!data) refetch();
        }}
        leadsOut={missing === consents}
      />
    );
  if (holder.data && !cardRequestId)
    return <NothingCame text={t.text("pit_submitter.errors.no_data")} onRetry={holder.refetch} leadsOut />;
  if (!cardRequestId || !status.data || !points.data || !info.data || !consents.data) return <Busy />;
  return (
    <Steps
      subject={{ personId, cardRequestId }}
      status={status.data}
      points={points.data}
      info={info.data}
      hasAgreed={hasConsented(consents.data, "application", 0)}
    />
  );
}

interface Props {
  subject: Subject;
  status: PitRequestStatus;
  points: readonly PitVerificationPoint[];
  info: PitInfo;
  /** The rules of the card are accepted already. */
  hasAgreed: boolean;
}

const KNOWN = ["pending", "processing", "verified"];

/** From the choice of a way to what has become of the proof. */
function Steps({ subject, status, points, info, hasAgreed }: Props) {
  const { t } = useLang("cards");
  const { navigation } = useScreen();
  const form = useForm<Entered>(`TaxProof ${subject.personId}`, nothingYet);
  const [isEntering, setEntering] = useState(false);
  /** What was sent in this visit, with the point where it will be shown. */
  const [sent, setSent] = useState<Proof & { point?: string }>();
  const [isExplaining, setExplaining] = useState(false);
  const { method, isByNumber, point } = form.values;
  const isAgreed = hasAgreed || form.values.isAgreed;

  const send = (proof: Proof) =>
    form.send(async () => {
      if (!hasAgreed && !(await acceptRules(t))) return;
      const now = await sendProof(t, subject, proof, status);
      if (!now) return;
      setSent({ ...proof, point });
      setEntering(false);
      form.end();
      tellElsewhere(navigation, t.text(titleOf(now)));
    });
  const takeBack = async () => {
    if (await withdraw(t, subject)) setSent(undefined);
  };
  const backToMethods = () => {
    form.set({ point: undefined });
    setEntering(false);
  };

  if (isExplaining)
    return (
      <Explanation
        isAboutNumber={isEntering && isByNumber}
        address={info.upo_instruction_url}
        onClose={() => setExplaining(false)}
      />
    );
  if (sent || KNOWN.includes(`${status.status}`))
    return (
      <Outcome
        {...{ subject, status, info, sent }}
        point={points.find((one) => labelOf(one) === sent?.point)}
        onWithdraw={takeBack}
        onExplain={() => setExplaining(true)}
      />
    );
  if (!isEntering) return <MethodPage form={form} onNext={() => setEntering(true)} />;
  const page = { form, hasAgreed, isAgreed, onSend: send };
  return (
    <>
      <Back onBack={backToMethods} />
      {method === "offline" ? (
        <PointPage {...page} points={points} />
      ) : (
        <EvidencePage {...page} onExplain={() => setExplaining(true)} />
      )}
    </>
  );
}
