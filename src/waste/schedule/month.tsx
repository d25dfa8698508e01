import { DateTime } from "luxon";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { marked } from "@/ui/button/marked";
import { Pressable } from "@/ui/button/pressable";
import { isSameMonth, today, Weeks } from "@/ui/calendar";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";
import { KindRow } from "../sorting/kind-row";
import { getTypeIcon, type Kind } from "../sorting/kinds";
import type { PickupDay } from "./pickups";

interface Props {
  /** The month's first day. */
  month: string;
  kinds: readonly Kind[];
  days: readonly PickupDay[];
  chosen?: string;
  /** The kind of waste whose rules are open below the chosen day. */
  openKind?: number;
  onDay: (day: string) => void;
  onKind: (id: number) => void;
}

/** The days of a month, with icons for what is collected. */
export function MonthOfPickups({ month, kinds, days, chosen, openKind, onDay, onKind }: Props) {
  const { semitransparentBorder } = useCurrentTheme().themeStyles.shapes;
  const on = (day: string) => days.filter(({ date_of_collect }) => date_of_collect === day);
  const chosenPickups = (day: string) =>
    on(day).map(({ type_id, building_type_id }, place) => {
      const kind = kinds.find(({ id }) => id === type_id) ?? kinds[0];
      return (
        kind && (
          <KindRow
            // biome-ignore lint/suspicious/noArrayIndexKey: a kind may come twice a day
            key={`${type_id} ${building_type_id} ${place}`}
            kind={kind}
            isOpen={kind.id === openKind}
            onPress={() => onKind(kind.id)}
            style={{ backgroundColor: semitransparentBorder }}
          />
        )
      );
    });
  return (
    <Weeks
      month={month}
      capitals
      drawDay={(day) => (
        <Day
          day={day}
          pickups={on(day)}
          isActive={isSameMonth(day, month) && day >= today()}
          isChosen={day === chosen}
          onPress={() => onDay(day)}
        />
      )}
      below={(week) =>
        chosen &&
        week.includes(chosen) &&
        on(chosen).length > 0 && <View style={styles.pickups}>{chosenPickups(chosen)}</View>
      }
    />
  );
}

interface DayProps {
  day: string;
  pickups: readonly PickupDay[];
  /** The day is in this month, and not over. */
  isActive: boolean;
  isChosen: boolean;
  onPress: () => void;
}

function Day({ day, pickups, isActive, isChosen, onPress }: DayProps) {
  const { buttonColors, shapes } = useCurrentTheme().themeStyles;
  const [first, second] = pickups;
  const size = second ? 40 : 30;
  return (
    <Pressable
      role="button"
      aria-label={DateTime.fromISO(day).toFormat("dd.MM.yyyy")}
      {...marked("aria-pressed", isChosen)}
      disabled={!isActive}
      onPress={onPress}
      style={[
        styles.day,
        { backgroundColor: shapes.backgroundColorSemitransparentDarken },
        isChosen && { borderColor: shapes.blueBorderColor },
        !isActive && styles.inactive,
      ]}
    >
      <Text kind="small">{Number(day.slice(8))}</Text>
      {isActive && first && (
        <View>
          <Icon
            picture={getTypeIcon(second ? 0 : first.type_id)}
            style={{ width: size, height: size }}
            tintColor={buttonColors.iconsSafeWhite}
          />
          {second && <Text style={styles.count}>{pickups.length}</Text>}
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pickups: { gap: 6, marginVertical: 6 },
  day: {
    flex: 1,
    height: 80,
    margin: 1,
    alignItems: "center",
    gap: 4,
    paddingTop: 6,
    borderWidth: 1,
    borderColor: "transparent",
    borderRadius: 6,
  },
  inactive: { opacity: 0.5 },
  count: { position: "absolute", right: 0, bottom: 0, color: "#ffffff", fontSize: 14 },
});
