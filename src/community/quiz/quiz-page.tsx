import { pictures } from "@assets/pictures";
import { LinearGradient } from "expo-linear-gradient";
import { type ReactNode, useEffect, useEffectEvent } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { useIsSignedIn } from "@/services/session";
import { isSameId } from "@/services/values";
import { Spinner } from "@/ui/answer/busy";
import { NothingCame } from "@/ui/answer/nothing-came";
import { AppButton } from "@/ui/button/app-button";
import { Resting } from "@/ui/form/resting";
import { ScreenLayout } from "@/ui/screen";
import { FocusOnChange } from "@/ui/screen/focus";
import { sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { type Given, messageOf } from "./progress";
import { useQuizzes, useTranslatedQuiz } from "./queries";
import { Question } from "./question";
import type { QuizRecord } from "./quiz";
import { Ring } from "./ring";
import { usePlay } from "./use-play";

interface Props {
  id?: number | string;
  onLeave: () => void;
}

export function QuizPage({ id, onLeave }: Props) {
  const { data: quizzes, alert, refetch } = useQuizzes();
  const isSignedIn = useIsSignedIn();
  const quiz = quizzes?.find((one) => isSameId(one.id, id));
  const leaveNothing = useEffectEvent(() => onLeave());
  const isMissing = Boolean(quizzes) && !quiz;
  useEffect(() => {
    if (isMissing) leaveNothing();
  }, [isMissing]);

  // The key starts anew after signing in, since a guest's answers don't count for the person.
  if (quiz) return <Player key={String(isSignedIn)} quiz={quiz} onLeave={onLeave} />;
  return (
    <Page>
      <View style={[sharedStyles.container, sharedStyles.center]}>
        {alert ? <NothingCame text={alert} onRetry={refetch} /> : <Spinner />}
      </View>
    </Page>
  );
}

function Page({ title, children }: { title?: string; children: ReactNode }) {
  const { bgGradientColorsFilling } = useCurrentTheme().themeStyles;
  return (
    <ScreenLayout title={title}>
      <LinearGradient colors={bgGradientColorsFilling} style={sharedStyles.container}>
        {children}
      </LinearGradient>
    </ScreenLayout>
  );
}

function Player({ quiz, onLeave }: { quiz: QuizRecord; onLeave: () => void }) {
  const shown = useTranslatedQuiz(quiz);
  const { t, tf } = useLang("main");
  const light = useLight();
  const play = usePlay(quiz, onLeave);
  const { place, results, given } = play;
  const title = tf(shown, "name");
  const question = place === undefined ? undefined : shown.questions[place];
  if (results)
    return (
      <Page key="results" title={title}>
        <ScrollView contentContainerStyle={styles.page}>
          <Result {...results} />
          <Text weight="bold" style={[styles.heading, light]}>{`${t.text("quizes.answers")}:`}</Text>
          <Answers quiz={shown} given={given} />
          <AppButton text={t.text("quizes.return").toUpperCase()} onPress={onLeave} />
        </ScrollView>
      </Page>
    );
  return (
    <Page title={title}>
      <FocusOnChange of={`${place} ${play.isMarked}`} />
      <ScrollView key={place} contentContainerStyle={styles.page}>
        {question ? (
          <Resting when={play.isAsking} style={styles.question}>
            <Count prefix={`${t.text("quizes.question")} `} place={place} quiz={shown} />
            <Question
              question={question}
              chosen={play.chosen}
              given={given[question.id]}
              onChoose={play.choose}
            />
          </Resting>
        ) : (
          <Intro quiz={shown} />
        )}
        <View style={styles.foot}>
          <AppButton
            key={`${place} ${play.isMarked}`}
            text={t.text(play.button).toUpperCase()}
            onPress={play.goOn}
            loading={play.isAsking}
          />
        </View>
      </ScrollView>
    </Page>
  );
}

const useLight = () => ({ color: useCurrentTheme().themeStyles.fontColors.light });

function Intro({ quiz }: { quiz: QuizRecord }) {
  const light = useLight();
  const { tf } = useLang();
  return (
    <>
      <View style={styles.picture}>
        <Image source={pictures["quiz/start"]} style={styles.drawing} resizeMode="contain" aria-hidden />
      </View>
      <Text weight="bold" role="heading" style={[styles.heading, light]}>
        {tf(quiz, "descr_title")}
      </Text>
      <Text style={[styles.text, light]}>{tf(quiz, "descr")}</Text>
    </>
  );
}

function Count({ prefix = "", place = 0, quiz }: { prefix?: string; place?: number; quiz: QuizRecord }) {
  return (
    <Text style={[styles.text, useLight()]}>
      {prefix}
      <Text weight="bold">{`${place + 1}/${quiz.questions.length}`}</Text>
    </Text>
  );
}

function Answers({ quiz, given }: { quiz: QuizRecord; given: Given }) {
  return quiz.questions.map((question, place) => (
    <View key={question.id} style={styles.answers}>
      <Count place={place} quiz={quiz} />
      <Question question={question} given={given[question.id]} />
    </View>
  ));
}

function Result({ yours, better_than }: NonNullable<ReturnType<typeof usePlay>["results"]>) {
  const { t } = useLang("main");
  const percent = Math.max(Math.round(Number(yours.percent)) || 0, 0);
  const message = t.text(`quizes.${messageOf(percent)}`).replace("%RESULT%", yours.text || `${percent}%`);
  const share = Math.round(Number(better_than));
  const comparison = share ? t.text("quizes.better_than").replace("%PERCENT%", `${share}%`) : "";
  return (
    <View style={styles.result}>
      <Ring percent={percent} size={(Common.scaleWidth - 40) / 3} />
      <Text role="alert" style={[styles.text, styles.message, useLight()]}>
        {message + comparison}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 14, padding: 20 },
  picture: { aspectRatio: 5 / 3 },
  drawing: { width: "100%", height: "100%" },
  heading: { fontSize: 22, lineHeight: 28 },
  text: { fontSize: 17, lineHeight: 24 },
  question: { gap: 14 },
  foot: { flex: 1, justifyContent: "flex-end" },
  answers: { gap: 6, marginBottom: 20 },
  result: { flexDirection: "row", alignItems: "center", gap: 16, marginBottom: 10 },
  message: { flex: 1 },
});
