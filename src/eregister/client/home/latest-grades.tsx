import { pictures } from "@assets/pictures";
import { Pressable, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { CachedSvgImage } from "@/ui/icon";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import type { Grade } from "../dataset/grades";
import { shownDate } from "../dates";
import { mergedGrades } from "../merged-grades";
import { usePupil } from "../pupil";
import { SectionTitle } from "../section-title";

const SHOWN = 3;

/** The newest grades, and the way to all of them. */
export function LatestGrades() {
  const { t } = useLang("edziennik");
  const { navigation } = useScreen();
  const { fontColors, buttonColors, shapes } = useCurrentTheme().themeStyles;
  const grades = mergedGrades(usePupil().dataset) ?? [];
  return (
    <>
      <SectionTitle text={t.text("last_scores")} />
      <View style={styles.row}>
        {grades.slice(0, SHOWN).map((grade) => (
          <GradeTile key={`${grade.Id} ${grade.AddDate}`} grade={grade} />
        ))}
        <Pressable
          role="link"
          onPress={() => navigation?.navigate("StudentScoresLibrus")}
          style={({ pressed }) => [
            styles.tile,
            { backgroundColor: shapes.semitransparentBorder },
            pressed && styles.pressed,
          ]}
        >
          <Text style={[styles.all, { color: fontColors.light }]}>{t.text("all_scores")}</Text>
          <CachedSvgImage
            pngSource={pictures["common/forward"]}
            style={styles.arrow}
            tintColor={buttonColors.icons}
          />
        </Pressable>
      </View>
    </>
  );
}

function GradeTile({ grade }: { grade: Grade }) {
  const { fontColors } = useCurrentTheme().themeStyles;
  const [subject, , pale] = Common.tools.decodeEducationLectionName(grade.Subject.Name);
  const { oneLine } = Common.tools.filterEducationScoreSymbol(grade.Grade);
  const color = { color: fontColors.light };
  return (
    <View
      accessible
      aria-label={`${grade.Subject.Name}: ${grade.Grade}, ${shownDate(grade.AddDate)}`}
      style={[styles.tile, { backgroundColor: pale }]}
    >
      <Text style={[styles.subject, color]}>{subject}</Text>
      <Text style={[styles.grade, color, oneLine.length > 5 && styles.long]}>{oneLine}</Text>
      <Text style={[styles.date, color]}>{shownDate(grade.AddDate)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 10 },
  tile: {
    flex: 1,
    minHeight: 84,
    maxWidth: 120,
    alignItems: "center",
    justifyContent: "center",
    gap: 2,
    padding: 4,
    borderRadius: 10,
  },
  subject: { fontSize: 13, lineHeight: 17 },
  grade: { fontSize: 24, lineHeight: 30 },
  long: { fontSize: 16 },
  date: { fontSize: 11, lineHeight: 15 },
  all: { fontSize: 14, lineHeight: 18, textAlign: "center" },
  arrow: { width: 22, height: 22 },
  pressed: { opacity: 0.6 },
});
