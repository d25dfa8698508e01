import { useState } from "react";
import { Common, useCommon } from "@/common";
import { agreementsOf } from "@/services/agreements";
import { answers } from "@/services/answers";
import { api } from "@/services/api";
import { ask, isDone } from "@/services/ask";
import { hasConsented } from "@/services/consents";
import { useLang } from "@/services/context";
import { from, list, number, record } from "@/services/replies";
import { addNbspToStr } from "@/services/text";
import { Awaited } from "@/ui/answer/awaited";
import { MissingText } from "@/ui/answer/missing-text";
import { together } from "@/ui/answer/together";
import { useAnswer } from "@/ui/answer/use-answer";
import { AppButton } from "@/ui/button/app-button";
import { useForm } from "@/ui/form";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { Resting } from "@/ui/form/resting";
import { useConsents } from "@/ui/form/use-consents";
import { NotSaved } from "@/ui/not-saved";
import { useScreen } from "@/ui/screen/use-screen";
import { InterestRows } from "../interest-rows";
import { Page } from "./page";
import type { TabProps } from "./tabs";

/** The position of the consent to offers among the consents of the app. */
const OFFERS = 2;

/** The ids of the topics about which a person wants news. */
const useInterests = (personId: TabProps["person"]["person_id"]) =>
  useAnswer({
    queryKey: ["interests", personId],
    isPersonal: true,
    ask: (options) => api.cards.getPersonInterests(personId, options),
    read: from(
      { interests: record({ status: number }, { interests: list(number) }) },
      ({ interests: { status, interests } }) => (status === 0 ? interests.filter((id) => id > 0) : undefined),
    ),
    alerts: ["PROFILE_INTERESTS_NETWORK_FAILED_ERROR", "PROFILE_INTERESTS_NETWORK_UKNNOWN_ERROR"],
  });

export function InterestsTab({ person, onSaved }: TabProps) {
  const { t } = useLang("cards");
  const answer = together(useInterests(person.person_id), useConsents(person.person_id));
  return (
    <Page hint={t.text("select_category")}>
      <Awaited answer={answer}>
        {([interests, consents]) => (
          <InterestsForm
            // A consent that was given can't be taken back.
            hasConsented={hasConsented(consents, "application", OFFERS)}
            {...{ interests, person, onSaved }}
          />
        )}
      </Awaited>
    </Page>
  );
}

interface FormProps extends Pick<TabProps, "person" | "onSaved"> {
  interests: readonly number[];
  hasConsented: boolean;
}

function InterestsForm({ interests, hasConsented, person, onSaved }: FormProps) {
  const { t, lang } = useLang("alerts");
  const { setAlert } = useScreen();
  /** What was changed here, by id. The others stay as the city has them, where another phone may have changed them. */
  const form = useForm(`InterestsTab ${person.person_id}`, {
    changes: {} as { readonly [id: number]: boolean },
  });
  const { changes } = form.values;
  const isChosen = (id: number) => changes[id] ?? interests.includes(id);
  const [isTicked, tick] = useState(false);
  const isSaved = Object.entries(changes).every(
    ([id, isWanted]) => interests.includes(Number(id)) === isWanted,
  );
  const isAgreed = isTicked || hasConsented;
  const offers = useCommon(() => agreementsOf("application", lang.title)[OFFERS]?.title);

  const save = async () => {
    const known = [...interests, ...Object.keys(changes).map(Number)];
    const chosen = [...new Set(known)].filter(isChosen).sort((one, other) => one - other);
    if (chosen.length > 0 && !isAgreed)
      return setAlert({ alert: t.text("PROFILE_INTERESTS_SAVE_AGREEMENTS_ERROR") });
    const { problem } = await ask(
      t,
      api.cards.setPersonInterest({
        interests: chosen.join(","),
        agreement: isAgreed,
        personId: person.person_id ?? "",
      }),
      [
        "PROFILE_INTERESTS_SAVE_SUCCESS_NETWORK_FAILED_ERROR",
        "PROFILE_INTERESTS_SAVE_SUCCESS_NETWORK_UKNNOWN_ERROR",
      ],
      from({ interests: { status: number } }, ({ interests }) => isDone(interests.status)),
    );
    if (problem) return Common.setAlert({ alert: problem.alert });
    form.end();
    answers.setQueryData(["interests", person.person_id], chosen);
    answers.invalidateQueries({ queryKey: ["consents", person.person_id] });
    onSaved();
    Common.setAlert({ alert: t.text("PROFILE_INTERESTS_SAVE_SUCCESS") });
  };

  return (
    <Resting when={form.isSending}>
      <NotSaved when={!isSaved} />
      <InterestRows
        isChosen={(id) => isChosen(Number(id))}
        onToggle={(id) => form.set({ changes: { ...changes, [id]: !isChosen(Number(id)) } })}
      />
      {offers ? (
        <CheckboxRow
          style={{ marginTop: 20 }}
          text={addNbspToStr(offers)}
          textStyle={{ fontSize: 15, lineHeight: 21 }}
          getValue={() => isAgreed}
          grayed={hasConsented}
          onPress={() => !hasConsented && tick(!isTicked)}
        />
      ) : (
        !hasConsented && <MissingText of="agreements" />
      )}
      <AppButton
        text={t.text("change_interests", "cards").toUpperCase()}
        loading={form.isSending}
        onPress={() => form.send(save)}
      />
    </Resting>
  );
}
