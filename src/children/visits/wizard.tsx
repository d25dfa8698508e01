import { DateTime } from "luxon";
import { useEffect, useEffectEvent, useState } from "react";
import type { BookedVisit } from "@/services/api/children";
import { useLang } from "@/services/context";
import { openDraft } from "@/services/drafts";
import type { PersonRecord } from "@/services/session";
import { catchDoubleTap } from "@/ui/double-tap";
import { tellElsewhere } from "@/ui/screen/tell-elsewhere";
import { useScreen } from "@/ui/screen/use-screen";
import type { Steps } from "@/ui/steps";
import { Text } from "@/ui/text";
import { type Choice, visitOf } from "./choice";
import { MatterStep, PointStep, QueueStep, ServiceStep } from "./choosing";
import { PersonStep } from "./person-step";
import { renewDays, useBookingConsent, usePoints } from "./queries";
import { Lines, StepPage } from "./step-page";
import { ConfirmationStep, confirmationOf, SummaryStep } from "./summary";
import { TimeStep } from "./time-step";
import { untilOpening } from "./week";
import { Notice } from "./who-may-book";

/** The first page is no step: everybody begins there. */
export type Step =
  "advice" | "point" | "queue" | "matter" | "service" | "time" | "summary" | "person" | "done";

interface Props {
  person: PersonRecord;
  steps: Steps<Step>;
  /** For developers: stands for now. */
  pretended?: DateTime;
  onBack: () => void;
}

const none: Choice = {};

const forDevelopers: Choice = {
  point: { id: "2", name: "", address: "" },
  queue: { id: "96", title: "" },
  matter: { id: "101", title: "" },
};

export function Wizard({ person, steps, pretended, onBack }: Props) {
  const { t } = useLang("reservation");
  // A notification may close these pages when hardly anything was left to choose.
  const [draft] = useState(() => openDraft("Visit", { choice: none }));
  const [choice, setChoice] = useState(pretended ? forDevelopers : draft.values.choice);
  const [booked, setBooked] = useState<{ choice: Choice; visit: BookedVisit }>();
  const { navigation, isInFront } = useScreen();
  const step = steps.use().at(-1);
  const now = useNow(pretended, step === "time" && isInFront, () => {
    renewDays();
    steps.backTo("time");
  });
  usePoints({ isQuiet: true });
  useBookingConsent(person.person_id, { isQuiet: true });
  const choose = (more: Choice) => {
    const chosen = { ...choice, ...more };
    setChoice(chosen);
    draft.keep({ choice: chosen });
  };
  const shared = { choice, choose, onBack, onNext: steps.go };
  const finish = (visit: BookedVisit) => {
    draft.end();
    setBooked({ choice, visit });
    steps.go("done");
    catchDoubleTap();
    tellElsewhere(navigation, confirmationOf(t, visit));
  };

  switch (step) {
    case undefined:
      return (
        <StepPage key="intro" onNext={() => steps.go("advice")}>
          <Text kind="body">{t.text("intro")}</Text>
        </StepPage>
      );
    case "advice":
      return (
        <StepPage key="advice" onNext={() => steps.go("point")}>
          <Notice kind="important" />
          <Lines texts={t("step_0_lines")} />
        </StepPage>
      );
    case "point":
      return <PointStep {...shared} />;
    case "queue":
      return <QueueStep {...shared} />;
    case "matter":
      return <MatterStep {...shared} />;
    case "service":
      return <ServiceStep {...shared} onNext={steps.goInstead} />;
    case "time":
      return <TimeStep {...shared} now={now} />;
    case "summary":
      return <SummaryStep {...shared} />;
    case "person":
      return (
        <PersonStep
          {...shared}
          person={person}
          isBooked={booked && visitOf(booked.choice) === visitOf(choice)}
          onBooked={finish}
          onFailed={() => steps.backTo("summary")}
        />
      );
    case "done":
      return booked && <ConfirmationStep {...booked} />;
  }
}

/** The moment when the calendar was opened; it moves on by itself when the next week opens. */
function useNow(pretended: DateTime | undefined, isCalendarSeen: boolean, onOpening: () => void) {
  const [now, setNow] = useState(() => pretended ?? DateTime.now());
  useEffect(() => {
    if (isCalendarSeen && !pretended) setNow(DateTime.now());
  }, [isCalendarSeen, pretended]);
  const open = useEffectEvent(() => {
    setNow((before) => (pretended ? before.set({ hour: 7, minute: 0 }) : DateTime.now()));
    onOpening();
  });
  useEffect(() => {
    const left = untilOpening(now);
    if (left === undefined) return;
    const timer = setTimeout(() => open(), left);
    return () => clearTimeout(timer);
  }, [now]);
  return now;
}
