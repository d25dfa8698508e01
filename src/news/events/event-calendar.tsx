import { useState } from "react";
import { View } from "react-native";
import { today } from "@/ui/calendar";
import { DayChooser } from "@/ui/calendar/day-chooser";
import { Filtered } from "@/ui/list/filtered";
import { useIsInFront } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { ALL_CATEGORIES } from "./categories";
import { CategoryRow } from "./category-row";
import { EventsList } from "./events-list";

/**
 * The choice of a day and a category, and the events that match. Until a day is chosen, and once it is over after a night, it
 * shows today's.
 */
export function EventCalendar({ start }: { start?: string }) {
  const [{ chosen, on }, choose] = useState({ chosen: start, on: today() });
  // Draws anew on the return to the app, since another day may have begun.
  useIsInFront();
  const now = today();
  const day = chosen && (chosen >= now || on === now) ? chosen : now;
  const [category, setCategory] = useState<number>(ALL_CATEGORIES);
  return (
    <View style={sharedStyles.container}>
      <DayChooser chosen={day} onChoose={(other) => choose({ chosen: other, on: today() })} />
      <Filtered form={<CategoryRow chosen={category} onChoose={setCategory} />}>
        <EventsList key={`${day} ${category}`} choice={{ day, category }} />
      </Filtered>
    </View>
  );
}
