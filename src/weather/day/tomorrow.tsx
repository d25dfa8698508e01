import { ScrollView } from "react-native";
import { useCommon } from "@/common";
import { ForecastPart, PullForForecast } from "../forecast-part";
import { DayDetails } from "./details";
import { DaySkeleton } from "./skeleton";

export function Tomorrow() {
  const weather = useCommon(({ weatherTools }) => weatherTools.weatherTomorrow);
  const air = useCommon(({ weatherTools }) => weatherTools.weatherTomorrowAir);
  return (
    <ForecastPart part={weather} skeleton={<DaySkeleton />}>
      {(day) => (
        <ScrollView refreshControl={<PullForForecast />}>
          <DayDetails weather={day} air={air} isTomorrow />
        </ScrollView>
      )}
    </ForecastPart>
  );
}
