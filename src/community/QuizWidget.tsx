import { pictures } from "@assets/pictures";
import { useEffect, useRef, useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { langDefault } from "@/i18n";
import { api } from "@/services/api";
import { type Navigation, useCurrentTheme, useLang } from "@/services/context";
import { getElevationShadowStyle } from "@/services/display";
import { replyData } from "@/services/http";
import { AppButton } from "@/ui/app-button";
import { SkeletonBone } from "@/ui/skeleton";
import { Text } from "@/ui/text";
import { TileGround } from "@/ui/tile-ground";
import { isBegun, type QuizRecord, translateQuiz } from "./quiz";

interface Props {
  navigation: Navigation | undefined;
  /** The screen that shows the quizzes. */
  whenFocused: string;
}

/** The quizzes that the person hasn't finished; nothing when there are none. */
export function QuizWidget({ navigation, whenFocused }: Props) {
  const quizes = useQuizes(navigation, whenFocused);
  const open = quizes?.filter(({ completed }) => !completed);
  if (!open) return <QuizWidgetSkeleton />;
  return open.map((quiz) => (
    <QuizCard key={quiz.id} quiz={quiz} onPress={() => navigation?.navigate("Quiz", { quiz_id: quiz.id })} />
  ));
}

/** Undefined until the first list has come. It is loaded anew whenever the person comes back to the screen. */
function useQuizes(navigation: Navigation | undefined, whenFocused: string) {
  const { t, lang } = useLang("alerts");
  const [quizes, setQuizes] = useState<QuizRecord[]>();
  const loading = useRef(false);

  const load = async () => {
    if (loading.current) return;
    loading.current = true;
    let reply: { quizes?: QuizRecord[] } | undefined;
    try {
      reply = replyData(await api.quiz.get());
    } catch {
      Common.setAlert({ whenFocused, alert: t.text("POLLS_NETWORK_FAILED_ERROR"), onAlertClose: () => {} });
    }
    loading.current = false;
    // Cards that were there stay when there is no answer.
    if (!reply) return setQuizes((shown) => shown ?? []);
    const received = reply.quizes ?? [];
    if (!received[0]?.questions?.length) return setQuizes([]);
    // Nobody waits for a translation to see the first cards, and who reads Polish for none.
    setQuizes((shown) => (lang === langDefault ? received : (shown ?? received)));
    for (const quiz of received) await translateQuiz(quiz, "ua");
    setQuizes([...received]);
  };

  const newestLoad = useRef(load);
  useEffect(() => {
    newestLoad.current = load;
  });
  useEffect(() => {
    newestLoad.current();
    return navigation?.addListener("focus", () => newestLoad.current());
  }, [navigation]);
  return quizes;
}

function QuizCard({ quiz, onPress }: { quiz: QuizRecord; onPress: () => void }) {
  const { theme, themeStyles } = useCurrentTheme();
  const { t, tf } = useLang("main");
  const half = (Common.scaleWidth - 120) / 2;
  return (
    <View style={[styles.card, getElevationShadowStyle(4, 0.2)]}>
      <TileGround
        picture={pictures[theme === "day" ? "placeholder/tile-day" : "placeholder/tile-night"]}
        style={styles.ground}
      >
        <View style={styles.row}>
          <Image
            source={pictures["quiz/widget"]}
            style={{ width: half, height: 0.6 * half }}
            resizeMode="contain"
            aria-hidden
          />
          <Text style={[styles.text, { color: themeStyles.fontColors.light }]}>
            {tf(quiz, "descr_widget")}
          </Text>
        </View>
        <AppButton
          text={t.text(isBegun(quiz) ? "quizes.continue" : "quizes.start")}
          mode="blue.little"
          onPress={onPress}
          style={{ width: 0.67 * (Common.scaleWidth - 110) }}
        />
      </TileGround>
    </View>
  );
}

export function QuizWidgetSkeleton() {
  const { skeletonBoneColor } = useCurrentTheme().themeStyles.shapes;
  const half = (Common.scaleWidth - 120) / 2;
  const bar = (width: number, height: number) => (
    <SkeletonBone key={width} boneColor={skeletonBoneColor} containerStyle={{ width, height }} />
  );
  return (
    <View style={[styles.card, styles.ground, styles.waiting]} aria-busy>
      <View style={styles.row}>
        {bar(half, 0.6 * half)}
        <View style={styles.bars}>{[0.9, 0.95, 0.8, 0.5].map((share) => bar(share * half, 12))}</View>
      </View>
      {bar(0.67 * (Common.scaleWidth - 100), 25)}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 30, marginHorizontal: 30, borderRadius: 14 },
  ground: {
    paddingTop: 20,
    paddingBottom: 10,
    paddingHorizontal: 15,
    alignItems: "center",
  },
  waiting: { height: 175, gap: 20, opacity: 0.5 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  bars: { gap: 10 },
  text: { flex: 1, fontFamily: "overpasssemibold", fontSize: 16, lineHeight: 22 },
});
