import { useState } from "react";
import { View } from "react-native";
import { DayChooser } from "@/ui/calendar/day-chooser";
import { useChosenDay } from "@/ui/calendar/use-chosen-day";
import { Filtered } from "@/ui/list/filtered";
import { sharedStyles } from "@/ui/styles";
import { ALL_CATEGORIES } from "./categories";
import { CategoryRow } from "./category-row";
import { EventsList } from "./events-list";

/** The choice of a day and a category, and the events that match. */
export function EventCalendar({ start }: { start?: string }) {
  const [day, setDay] = useChosenDay(start);
  const [category, setCategory] = useState<number>(ALL_CATEGORIES);
  return (
    <View style={sharedStyles.container}>
      <DayChooser chosen={day} onChoose={setDay} />
      <Filtered form={<CategoryRow chosen={category} onChoose={setCategory} />}>
        <EventsList key={`${day} ${category}`} choice={{ day, category }} />
      </Filtered>
    </View>
  );
}
