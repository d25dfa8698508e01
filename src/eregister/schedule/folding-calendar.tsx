import { type ComponentProps, useCallback, useEffect, useMemo, useRef } from "react";
import { type HostInstance, StyleSheet, View } from "react-native";
import { focusText } from "@/platform/focus";
import { useLang } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { MonthCalendar, today, useMonthName } from "@/ui/calendar";
import { Icon } from "@/ui/icon";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import type { DayChoice } from "./choices";

const MARK = "#eb60ff";

interface Props extends Pick<ComponentProps<typeof MonthCalendar>, "onMonth"> {
  choice: DayChoice;
  /** The days with something on them. */
  marked: Iterable<string>;
  /** What a marked day means, for screen readers. */
  meaning: string;
  /** Chooses a month by turning the pages; its days can't be chosen. */
  ofMonths?: boolean;
}

/** The day or month on show. A tap unfolds the calendar, where another one can be chosen. */
export function FoldingCalendar({ choice, marked, meaning, ofMonths, ...calendar }: Props) {
  const { day, choose, isOpen, setOpen } = choice;
  const { t } = useLang("edziennik");
  const monthName = useMonthName();
  const days = useMemo(() => new Set(marked), [marked]);
  const firstStop = useFirstStop(isOpen);
  if (!isOpen)
    return (
      <Pressable
        ref={firstStop}
        role="button"
        aria-expanded={false}
        onPress={() => setOpen(true)}
        style={styles.folded}
      >
        <Icon picture="common/calendar" style={styles.icon} />
        <Text kind="entry">{ofMonths ? monthName(day) : `${day.slice(8)} ${monthName(day)}`}</Text>
      </Pressable>
    );
  return (
    <View style={styles.open}>
      <MonthCalendar
        // When another day has begun, it opens anew at that day's month.
        key={today()}
        start={day}
        chosen={ofMonths ? undefined : day}
        onDay={ofMonths ? undefined : choose}
        nameRef={firstStop}
        markOf={(one) => (days.has(one) ? { fill: MARK, label: meaning } : undefined)}
        {...calendar}
      />
      <Separator />
      <Pressable role="button" onPress={() => setOpen(false)} style={styles.fold}>
        <Text kind="body" colour="blueLight">
          {t.text("hide_calendar")}
        </Text>
      </Pressable>
    </View>
  );
}

/** Folding replaces the button that was pressed, so the focus moves to what takes its place. */
function useFirstStop(isOpen: boolean) {
  const place = useRef<HostInstance>(null);
  const wasOpen = useRef(isOpen);
  useEffect(() => {
    if (wasOpen.current !== isOpen) focusText(place.current);
    wasOpen.current = isOpen;
  }, [isOpen]);
  return useCallback((view: HostInstance | null) => {
    if (view) place.current = view;
  }, []);
}

const styles = StyleSheet.create({
  folded: { minHeight: 48, flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 10 },
  icon: { width: 24, height: 24 },
  open: { marginBottom: 8 },
  fold: { minHeight: 44, justifyContent: "center", alignItems: "center" },
});
