import { DateTime } from "luxon";
import { useEffect, useEffectEvent, useState } from "react";
import { useLang } from "@/services/context";
import type { PersonRecord } from "@/services/session";
import { useForm } from "@/ui/form";
import { useIsInFront } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { forDevelopers, nothingYet } from "./choice";
import { MatterStep, PointStep, QueueStep, ServiceStep } from "./choosing";
import { PersonStep } from "./person-step";
import { renewDays, useBookingConsent, usePoints } from "./queries";
import { Lines, StepPage, type StepProps } from "./step-page";
import { Confirmation, SummaryStep } from "./summary";
import { TimeStep } from "./time-step";
import { untilOpening } from "./week";
import { Notice } from "./who-may-book";

const steps = {
  intro: Intro,
  advice: Advice,
  point: PointStep,
  queue: QueueStep,
  matter: MatterStep,
  service: ServiceStep,
  time: TimeStep,
  summary: SummaryStep,
  person: PersonStep,
};

interface Props {
  person: PersonRecord;
  /** For developers: replaces the current time. */
  pretended?: DateTime;
}

export function Wizard({ person, pretended }: Props) {
  const form = useForm(
    pretended ? "Reservation for developers" : "Reservation",
    pretended ? forDevelopers : nothingYet,
  );
  const isInFront = useIsInFront();
  const chooseTimeAnew = () => {
    if (form.values.way.includes("time") && !form.isSending && !form.hasEnded) form.go("time");
  };
  const now = useNow(pretended, isInFront && form.step, () => {
    renewDays();
    chooseTimeAnew();
  });
  const { booked, day } = form.values;
  const isDayOver = Boolean(day && day <= now.startOf("day"));
  // The chosen hour may be taken by now.
  const onReturn = useEffectEvent(chooseTimeAnew);
  useEffect(() => onReturn(), []);
  useEffect(() => {
    if (isDayOver) onReturn();
  }, [isDayOver]);
  usePoints({ isQuiet: true });
  useBookingConsent(person.person_id, { isQuiet: true });

  if (form.hasEnded && booked) return <Confirmation form={form} visit={booked} />;
  const Step = steps[form.step];
  return <Step form={form} person={person} now={now} />;
}

function Intro({ form }: StepProps) {
  const { t } = useLang("reservation");
  return (
    <StepPage onNext={() => form.go("advice")}>
      <Text kind="body">{t.text("intro")}</Text>
    </StepPage>
  );
}

function Advice({ form }: StepProps) {
  const { t } = useLang("reservation");
  return (
    <StepPage onNext={() => form.go("point")}>
      <Notice kind="important" />
      <Lines texts={t("step_0_lines")} />
    </StepPage>
  );
}

/** The time at which the step on show was opened, also after a while in another app. It is updated when the next week opens. */
function useNow(pretended: DateTime | undefined, stepOnShow: string | false, onOpening: () => void) {
  const [now, setNow] = useState(() => pretended ?? DateTime.now());
  useEffect(() => {
    if (stepOnShow && !pretended) setNow(DateTime.now());
  }, [stepOnShow, pretended]);
  const open = useEffectEvent(() => {
    setNow((before) => (pretended ? before.set({ hour: 7, minute: 0 }) : DateTime.now()));
    onOpening();
  });
  useEffect(() => {
    const timer = setTimeout(() => open(), untilOpening(now));
    return () => clearTimeout(timer);
  }, [now]);
  return now;
}
