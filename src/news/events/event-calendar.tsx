import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { MonthGrid } from "@/ui/calendar";
import { Filtered } from "@/ui/list/filtered";
import { sharedStyles } from "@/ui/styles";
import { ALL_CATEGORIES } from "./categories";
import { CategoryRow } from "./category-row";
import { DayStrip } from "./day-strip";
import { EventsList } from "./events-list";
import { MonthRow } from "./month-row";

/** The choice of a day and a category, and the events that match. */
export function EventCalendar({ start }: { start: string }) {
  const [day, setDay] = useState(start);
  const [category, setCategory] = useState<number>(ALL_CATEGORIES);
  const [isUnfolded, setUnfolded] = useState(false);
  return (
    <View style={sharedStyles.container}>
      <MonthRow
        day={day}
        onMonth={setDay}
        isUnfolded={isUnfolded}
        onToggle={() => setUnfolded(!isUnfolded)}
      />
      {isUnfolded && (
        <View style={styles.month}>
          <MonthGrid month={day} chosen={day} onDay={setDay} />
        </View>
      )}
      <DayStrip chosen={day} onDay={setDay} />
      <Filtered form={<CategoryRow chosen={category} onChoose={setCategory} />} formHeight={100}>
        <EventsList key={`${day} ${category}`} choice={{ day, category }} />
      </Filtered>
    </View>
  );
}

const styles = StyleSheet.create({
  month: { paddingHorizontal: 10 },
});
