import { pictures } from "@assets/pictures";
import { memo } from "react";
import { Image, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { type Navigation, useCurrentTheme, useLang } from "@/services/context";
import { getElevationShadowStyle } from "@/services/display";
import { NothingCame } from "@/ui/answer/nothing-came";
import { SkeletonBone } from "@/ui/answer/skeleton";
import { AppButton } from "@/ui/button/app-button";
import { TileGround } from "@/ui/picture/tile-ground";
import { Text } from "@/ui/text";
import { useQuizzes, useTranslatedQuiz } from "./queries";
import { isBegun, type QuizRecord } from "./quiz";

/** The quizzes that the user hasn't finished. Renders nothing if there are none. */
export function QuizWidget({ navigation }: { navigation: Navigation | undefined }) {
  const { data: quizzes, alert, refetch } = useQuizzes();
  if (!quizzes) return alert ? <NothingCame text={alert} onRetry={refetch} /> : <QuizWidgetSkeleton />;
  return quizzes
    .filter(({ completed }) => !completed)
    .map((quiz) => <QuizCard key={quiz.id} quiz={quiz} navigation={navigation} />);
}

interface CardProps {
  quiz: QuizRecord;
  navigation: Navigation | undefined;
}

/** A `memo`, since the quizzes are given anew whenever another screen opens over the dashboard. */
const QuizCard = memo(function QuizCard({ quiz, navigation }: CardProps) {
  const { theme } = useCurrentTheme();
  const { t, tf } = useLang("main");
  const shown = useTranslatedQuiz(quiz);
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
          <Text kind="strong" style={styles.text}>
            {tf(shown, "descr_widget")}
          </Text>
        </View>
        <AppButton
          text={t.text(isBegun(quiz) ? "quizes.continue" : "quizes.start")}
          mode="blue.little"
          onPress={() => navigation?.navigate("Quiz", { quiz_id: quiz.id })}
          style={{ width: 0.67 * (Common.scaleWidth - 110) }}
        />
      </TileGround>
    </View>
  );
});

function QuizWidgetSkeleton() {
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
  text: { flex: 1 },
});
