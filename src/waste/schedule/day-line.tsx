import { DateTime } from "luxon";
import { StyleSheet, View } from "react-native";
import { capitalize } from "@/services/text";
import { Text } from "@/ui/text";

interface Props {
  day: string;
  /** The names, beginning with Monday. */
  weekdays: readonly string[];
  /** The names in the form that follows a number. */
  months: readonly string[];
}

/** The day of a pickup: "Piątek", and "17 maja 2024". */
export function DayLine({ day, weekdays, months }: Props) {
  const date = DateTime.fromISO(day);
  return (
    <View style={styles.line}>
      <Text kind="small" colour="blueLight">
        {capitalize(weekdays[date.weekday - 1])}
      </Text>
      <Text kind="small" colour="blueLight">
        {`${date.day} ${months[date.month - 1]?.toLowerCase()} ${date.year}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: "row", justifyContent: "space-between" } });
