import { useState } from "react";
import { Common, useCommon } from "@/common";
import { agreementsOf } from "@/services/agreements";
import { answers } from "@/services/answers";
import { api } from "@/services/api";
import { ask, isDone } from "@/services/ask";
import { hasConsented } from "@/services/consents";
import { useLang } from "@/services/context";
import { openDraft } from "@/services/drafts";
import { addNbspToStr } from "@/services/text";
import { toggled } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { MissingText } from "@/ui/answer/missing-text";
import { together } from "@/ui/answer/together";
import { useAnswer } from "@/ui/answer/use-answer";
import { AppButton } from "@/ui/button/app-button";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { Resting } from "@/ui/form/resting";
import { useConsents } from "@/ui/form/use-consents";
import { useScreen } from "@/ui/screen/use-screen";
import { InterestRows } from "../interest-rows";
import type { TabProps } from "./CardsPersonEdit";
import { NotSaved, Page } from "./page";

/** The position of the consent to offers among the consents of the app. */
const OFFERS = 2;

/** The ids of the topics about which a person wants news. */
const useInterests = (personId: TabProps["person"]["person_id"]) =>
  useAnswer({
    queryKey: ["interests", personId],
    isPersonal: true,
    ask: (options) => api.cards.getPersonInterests(personId, options),
    read: ({ interests }) =>
      interests?.status === 0 ? interests.interests.map(Number).filter((id) => id > 0) : undefined,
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
  const [failed] = useState(() => openDraft(`InterestsTab ${person.person_id}`, { interests }));
  const [chosen, choose] = useState(failed.values.interests);
  const [isTicked, tick] = useState(false);
  const [isSaving, setSaving] = useState(false);
  const [hasFailed, setFailed] = useState(failed.isBegun);
  const isSaved = chosen.length === interests.length && interests.every((id) => chosen.includes(id));
  const isAgreed = isTicked || hasConsented;
  const offers = useCommon(() => agreementsOf("application", lang.title)[OFFERS]?.title);

  const save = async () => {
    const ids = [...chosen].sort((one, other) => one - other).join(",");
    if (ids && !isAgreed) return setAlert({ alert: t.text("PROFILE_INTERESTS_SAVE_AGREEMENTS_ERROR") });
    setSaving(true);
    const change = { interests: ids, agreement: isAgreed, personId: person.person_id ?? "" };
    const { problem } = await ask(
      t,
      api.cards.setPersonInterest(change),
      [
        "PROFILE_INTERESTS_SAVE_SUCCESS_NETWORK_FAILED_ERROR",
        "PROFILE_INTERESTS_SAVE_SUCCESS_NETWORK_UKNNOWN_ERROR",
      ],
      (reply) => isDone(reply.interests?.status),
    );
    setSaving(false);
    if (problem) {
      failed.keep({ interests: chosen });
      setFailed(true);
      return Common.setAlert({ alert: problem.alert });
    }
    failed.end();
    answers.setQueryData(["interests", person.person_id], chosen);
    answers.invalidateQueries({ queryKey: ["consents", person.person_id] });
    onSaved();
    Common.setAlert({ alert: t.text("PROFILE_INTERESTS_SAVE_SUCCESS") });
  };

  return (
    <Resting when={isSaving}>
      {hasFailed && !isSaved && <NotSaved />}
      <InterestRows
        isChosen={(id) => chosen.includes(Number(id))}
        onToggle={(id) => choose(toggled(chosen, Number(id)))}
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
      <AppButton text={t.text("change_interests", "cards").toUpperCase()} loading={isSaving} onPress={save} />
    </Resting>
  );
}
