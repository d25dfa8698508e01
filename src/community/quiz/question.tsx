import { StyleSheet, View } from "react-native";
import type { TextKey } from "@/i18n";
import { useCurrentTheme, useLang } from "@/services/context";
import { isSameId } from "@/services/values";
import { Pressable } from "@/ui/button/pressable";
import { useIsResting } from "@/ui/form/resting";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";
import { type Mark, markOf } from "./progress";
import type { QuizQuestion } from "./quiz";

interface Props {
  question: QuizQuestion;
  /** The answer that was tapped, but not sent yet. */
  chosen?: number;
  given?: number;
  onChoose?: (answerId: number) => void;
}

/** The marks in words, for screen readers. */
const verdicts: Partial<Record<Mark, TextKey<"main", "quizes">>> = {
  "radio-v": "acc_right",
  "radio-x": "acc_wrong",
};

/** A question with its answers. Once it is answered, the right answer is marked. */
export function Question({ question, chosen, given, onChoose }: Props) {
  const { fontColors, buttonColors, shapes } = useCurrentTheme().themeStyles;
  const { tf } = useLang();
  const { t } = useLang("main");
  const isResting = useIsResting();
  const colours: Record<Mark, string> = {
    radio: buttonColors.icons,
    "radio-1": buttonColors.icons,
    "radio-v": fontColors.green,
    "radio-x": fontColors.red,
  };
  return (
    <View>
      <Text weight="bold" role="heading" colour="light" style={styles.question}>
        {tf(question, "question")}
      </Text>
      {onChoose && <Text colour="light" style={styles.hint}>{`${t.text("quizes.select_answer")}:`}</Text>}
      <View role="radiogroup" style={styles.answers}>
        {question.answers.map((answer) => {
          const mark = markOf(question, answer.id, { chosen, given });
          const verdict = verdicts[mark];
          const name = tf(answer, "name");
          return (
            <Pressable
              key={answer.id}
              role="radio"
              aria-label={verdict ? `${name}, ${t.text(`quizes.${verdict}`)}` : name}
              aria-checked={isSameId(answer.id, given ?? chosen)}
              disabled={Boolean(given) || !onChoose || isResting}
              onPress={() => onChoose?.(answer.id)}
              style={[styles.answer, { borderColor: shapes.lightSemitransparentBorder }]}
            >
              <Icon picture={`quiz/${mark}`} style={styles.mark} tintColor={colours[mark]} />
              <Text kind="body" style={styles.text}>
                {name}
              </Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  question: { fontSize: 20, lineHeight: 27 },
  hint: { marginTop: 14, fontSize: 16 },
  answers: { gap: 10, marginTop: 14 },
  answer: {
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
  },
  mark: { width: 20, height: 20 },
  text: { flex: 1 },
});
