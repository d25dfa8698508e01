import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { type Id, isSameId } from "@/services/values";
import { Pressable } from "@/ui/button/pressable";
import { Card } from "@/ui/list/card";
import { Text } from "@/ui/text";
import { type Absence, EmptyList, shownDate } from "../../pupil";
import { LessonDisc } from "./absence-card";
import { type AbsentDay, daysWith, isExcusable } from "./attendance";
import { useCanExcuse } from "./may-excuse";

interface Props {
  absences: readonly Absence[];
  /** The absence whose card is open below its day. */
  opened?: Id;
  onOpen: (id: Id | undefined) => void;
  onExcuse: (day: string) => void;
  renderCard: (absence: Absence) => ReactNode;
}

/** Absences by day, with a coloured disc for each lesson. */
export function DayList({ absences, ...row }: Props) {
  const { t } = useLang("edziennik");
  if (absences.length === 0) return <EmptyList text={t.text("no_absence")} />;
  return daysWith(absences).map((day) => <DayRow key={day.day} day={day} {...row} />);
}

interface RowProps extends Omit<Props, "absences"> {
  day: AbsentDay;
}

function DayRow({ day: { day, absences }, opened, onOpen, onExcuse, renderCard }: RowProps) {
  const { t } = useLang("edziennik");
  const mayExcuse = useCanExcuse() && absences.some(isExcusable);
  const shown = absences.find(({ id }) => isSameId(id, opened));
  return (
    <>
      <Card style={styles.day}>
        <View style={styles.head}>
          <Text kind="strong">{shownDate(day)}</Text>
          {mayExcuse && (
            <Pressable
              role="button"
              aria-label={`${t.text("e_judgements")}, ${shownDate(day)}`}
              onPress={() => onExcuse(day)}
              style={styles.excuse}
            >
              <Text kind="body" colour="blueLight">
                {t.text("e_judgements")}
              </Text>
            </Pressable>
          )}
        </View>
        <View style={styles.discs}>
          {absences.map((absence) => (
            <Disc
              key={absence.id}
              absence={absence}
              isOpen={absence === shown}
              onPress={() => onOpen(absence === shown ? undefined : absence.id)}
            />
          ))}
        </View>
      </Card>
      {shown && renderCard(shown)}
    </>
  );
}

interface DiscProps {
  absence: Absence;
  isOpen: boolean;
  onPress: () => void;
}

function Disc({ absence, isOpen, onPress }: DiscProps) {
  const { t, tf } = useLang("edziennik");
  const { blueBorderColor } = useCurrentTheme().themeStyles.shapes;
  const { lessonNo, subject, type } = absence;
  const about = [`${t.text("lesson")} ${lessonNo ?? "-"}`, subject, type, tf(absence, "justifyStatus")];
  return (
    <Pressable
      role="button"
      aria-label={about.filter(Boolean).join(", ")}
      aria-expanded={isOpen}
      onPress={onPress}
      style={[styles.disc, isOpen && { borderColor: blueBorderColor }]}
    >
      <LessonDisc absence={absence} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  day: { gap: 4, marginBottom: 10, paddingVertical: 8, paddingHorizontal: 14 },
  head: {
    minHeight: 44,
    flexDirection: "row",
    flexWrap: "wrap",
    alignContent: "center",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: 12,
  },
  excuse: { minHeight: 44, justifyContent: "center" },
  discs: { flexDirection: "row", flexWrap: "wrap", gap: 4, marginLeft: -4, paddingBottom: 4 },
  disc: { padding: 2, borderWidth: 2, borderColor: "transparent", borderRadius: 24 },
});
