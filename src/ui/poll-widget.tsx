import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { answers as known } from "@/services/answers";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { useCurrentTheme, useLang, useProfile } from "@/services/context";
import { flag, from, id, list, number, type Read, record, text } from "@/services/replies";
import { type Id, toggled } from "@/services/values";
import { Awaited } from "./answer/awaited";
import { SkeletonBone } from "./answer/skeleton";
import { useAnswer } from "./answer/use-answer";
import { AppButton } from "./button/app-button";
import { CheckboxRow } from "./form/checkbox-row";
import { useScreen } from "./screen/use-screen";
import { Text } from "./text";

const poll = record(
  { question: text },
  {
    /** 1: one answer, 2: any number. */
    type: number,
    voted: flag,
    answers: list(record({ id, name: text }, { votes: number, voted_by_you: flag })),
  },
);
export interface Poll extends Read<typeof poll> {}

const queryKey = ["poll"];
const readVoted = from({ poll }, (reply) => reply);

/** The city's current poll, or nothing if there is none. */
export function PollWidget() {
  const { t } = useLang("main");
  const { shapes } = useCurrentTheme().themeStyles;
  const answer = useAnswer({
    queryKey,
    ask: (options) => api.poll.get(options),
    read: from(record({}, { poll }), (reply) => reply),
    alerts: ["POLLS_NETWORK_FAILED_ERROR", "POLLS_NETWORK_FAILED_ERROR"],
  });
  if (answer.data && !answer.data.poll) return null;
  return (
    <View style={styles.section}>
      <Text weight="thin" role="heading" colour="header" style={styles.title}>
        {t.text("polls.title")}
      </Text>
      <View style={[styles.line, { backgroundColor: shapes.subline }]} />
      <Awaited answer={answer} waiting={<SkeletonBone containerStyle={styles.skeleton} />}>
        {({ poll }) => poll && <PollCard poll={poll} />}
      </Awaited>
    </View>
  );
}

function PollCard({ poll }: { poll: Poll }) {
  const { t } = useLang("main");
  const { shapes } = useCurrentTheme().themeStyles;
  const { profile } = useProfile();
  const { setAlert } = useScreen();
  const [chosen, setChosen] = useState<readonly Id[]>([]);
  const [areResultsWanted, setResultsWanted] = useState(false);
  const { answers } = poll;
  const isSingle = poll.type === 1;
  const total = answers.reduce((sum, { votes = 0 }) => sum + votes, 0);
  const showsResults = areResultsWanted || poll.voted || !profile;

  const toggle = (id: Id) => setChosen(isSingle && !chosen.includes(id) ? [id] : toggled(chosen, id));

  const vote = async () => {
    const votes = answers.flatMap(({ id }) => (chosen.includes(id) ? [id] : []));
    if (votes.length === 0) return setAlert({ alert: t.text("POLLS_SELECT_RESPONSE", "alerts") });
    const { data, problem } = await ask(t, api.poll.vote(votes), ["POLLS_ERROR_SUBMIT"], readVoted);
    if (problem) Common.setAlert({ alert: problem.alert });
    else known.setQueryData(queryKey, data);
  };

  return (
    <View style={[styles.card, { borderColor: shapes.lightSemitransparentBorder }]}>
      <Text weight="semibold" colour="selectableSelected" style={styles.question}>
        {poll.question}
      </Text>
      {answers.map(({ id, name, votes = 0, voted_by_you }) => (
        <CheckboxRow
          key={id}
          radio={isSingle}
          centerVertical
          text={name}
          textStyle={[styles.answer, voted_by_you && styles.own]}
          getValue={() => chosen.includes(id)}
          onPress={() => toggle(id)}
          addContent={
            showsResults && (
              <Text colour="light" style={[styles.answer, styles.share]}>
                {`${Math.round((100 * votes) / (total || 1))}%`}
              </Text>
            )
          }
        />
      ))}
      <View style={styles.buttons}>
        <AppButton
          mode="blue.little"
          style={styles.button}
          text={t.text("polls.vote")}
          onPressInstant
          onPress={vote}
        />
        <AppButton
          mode="blue.little"
          style={styles.button}
          text={t.text("polls.results")}
          onPress={() => setResultsWanted(true)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginHorizontal: 30 },
  title: { marginTop: 20, fontSize: 20 },
  line: { width: 60, height: 2, marginBottom: 30 },
  skeleton: { height: 210, borderRadius: 14 },
  card: { gap: 10, padding: 15, borderWidth: 1, borderRadius: 14 },
  question: { fontSize: 18, lineHeight: 24 },
  answer: { fontSize: 16, lineHeight: 21 },
  share: { marginLeft: 10 },
  own: { fontFamily: "overpasssemibold" },
  // On a narrow screen, they stand below each other.
  buttons: { flexDirection: "row", flexWrap: "wrap", columnGap: 10, marginTop: 5 },
  button: { flex: 1, minWidth: 110, width: undefined },
});
