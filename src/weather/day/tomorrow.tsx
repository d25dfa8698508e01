/*
 * Shows tomorrow's details as a plain scrolling page that can be pulled to refresh, with no
 * picture or sheet, and the same skeleton as today.
 */
import { ScrollView } from "react-native";
import { ForecastPart, PullForForecast } from "../forecast-part";
import { DayDetails } from "./details";
import { DaySkeleton } from "./skeleton";

export function Tomorrow() {
  return (
    <ForecastPart of={({ tomorrow }) => tomorrow} skeleton={<DaySkeleton />}>
      {({ weather, air }) => (
        <ScrollView refreshControl={<PullForForecast />}>
          <DayDetails weather={weather} air={air} isTomorrow />
        </ScrollView>
      )}
    </ForecastPart>
  );
}
