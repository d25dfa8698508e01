import { DateTime } from "luxon";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { toggled } from "@/services/values";
import { NothingCame } from "@/ui/answer/nothing-came";
import { SkeletonBones } from "@/ui/answer/skeleton";
import { Pressable } from "@/ui/button/pressable";
import { DayChooser } from "@/ui/calendar/day-chooser";
import { DayFace } from "@/ui/calendar/day-face";
import { useChosenDay } from "@/ui/calendar/use-chosen-day";
import { Icon } from "@/ui/icon";
import { PullToRefresh } from "@/ui/list/pull-to-refresh";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import { type Attendance, attendanceOn } from "./attendance";
import type { PageProps } from "./child";
import { useEvents } from "./queries";

const monthOf = (day: string) => day.slice(0, 7);

/** When a child was brought and fetched, day by day, and the fees. */
export function KindergardenPayments({ child }: PageProps) {
  const { t } = useLang("children");
  const [chosen, setChosen] = useChosenDay();
  /** The days whose single fees are shown. Changing the month closes them. */
  const [opened, setOpened] = useState<readonly string[]>([]);
  const answer = useEvents(child.id, chosen);
  const { data: events, alert, refetch } = answer;
  const attendance = events && attendanceOn(events, Number(chosen.slice(8)));
  const isOpen = opened.includes(chosen);

  const choose = (day: string) => {
    if (monthOf(day) !== monthOf(chosen)) setOpened([]);
    setChosen(day);
  };
  return (
    <ScrollView
      contentContainerStyle={styles.page}
      showsVerticalScrollIndicator={false}
      refreshControl={<PullToRefresh answer={answer} />}
    >
      <Text kind="heading" colour="light" style={styles.title}>
        {t.text("visits_and_payments")}
      </Text>
      <Separator />
      <DayChooser chosen={chosen} isResting={!events} onChoose={choose} />
      {attendance ? (
        <Day
          day={chosen}
          attendance={attendance}
          isOpen={isOpen}
          onPress={() => setOpened(toggled(opened, chosen))}
        />
      ) : events ? (
        <Text kind="body" style={styles.nothing}>
          {t.text("no_payments")}
        </Text>
      ) : alert ? (
        <NothingCame text={alert} onRetry={refetch} />
      ) : (
        <SkeletonBones count={3} style={styles.bone} />
      )}
    </ScrollView>
  );
}

interface DayProps {
  day: string;
  attendance: Attendance;
  isOpen: boolean;
  onPress: () => void;
}

function Day({ day, attendance, isOpen, onPress }: DayProps) {
  const { t } = useLang("children");
  const { shapes } = useCurrentTheme().themeStyles;
  const { comings, total, food, service } = attendance;
  const ground = {
    backgroundColor: isOpen ? shapes.childPaymentsOpenBackground : shapes.childPaymentsBackground,
  };
  const icon = (name: "fetched" | "brought" | "plus" | "minus") => (
    <Icon picture={icons[name]} style={styles.icon} />
  );
  return (
    <Pressable role="button" aria-expanded={isOpen} onPress={onPress}>
      <View style={styles.row}>
        <View style={styles.day}>
          <DayFace weekday={DateTime.fromISO(day).weekday} day={Number(day.slice(8))} />
        </View>
        <View style={[styles.comings, ground]}>
          {comings.map(({ isBrought, time, name }, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two may fall into one minute, and none of them moves
            <View key={place} style={styles.coming}>
              {icon(isBrought ? "brought" : "fetched")}
              <Text kind="strong">{time}</Text>
              <Text kind="small" style={styles.name}>
                {name}
              </Text>
            </View>
          ))}
        </View>
        <View style={[styles.fees, ground]}>
          <Text kind="small">{t.text("payments1")}</Text>
          <Text kind="strong">{`${total.toFixed(2)}zł`}</Text>
          {icon(isOpen ? "minus" : "plus")}
        </View>
      </View>
      {isOpen && (
        <View style={styles.details}>
          <Text kind="strong">{t.text("payments1")}</Text>
          {food !== 0 && <Text kind="body">{`${t.text("for_feed")} - ${food.toFixed(2)} zł`}</Text>}
          {service !== 0 && (
            <Text kind="body">{`${t.text("for_add_hours")} - ${service.toFixed(2)} zł`}</Text>
          )}
        </View>
      )}
    </Pressable>
  );
}

const icons = {
  brought: "common/forward",
  fetched: "common/backward",
  plus: "common/plus",
  minus: "common/minus",
} as const;

const styles = StyleSheet.create({
  page: { paddingBottom: 20 },
  title: { paddingVertical: 15, textAlign: "center" },
  nothing: { paddingVertical: 40, paddingHorizontal: 20, textAlign: "center" },
  bone: { height: 64, marginTop: 10, marginHorizontal: 10 },
  row: { flexDirection: "row", gap: 2, marginTop: 10 },
  day: { width: 60, justifyContent: "center" },
  comings: { flex: 1, justifyContent: "center", gap: 8, padding: 10 },
  coming: { flexDirection: "row", alignItems: "center", gap: 8 },
  name: { flex: 1 },
  icon: { width: 18, height: 18 },
  fees: { width: 80, alignItems: "center", justifyContent: "center", gap: 4, paddingVertical: 10 },
  details: { gap: 6, paddingVertical: 10, paddingHorizontal: 20 },
});
