/*
 * Shows today's weather with a sheet over it that holds the chance of rain and all the details.
 * Folded, the sheet leaves the picture in view; open, it covers the page. The page's measured
 * height sets how far it opens, and its resting state is passed on through the hold. Leaving the
 * screen folds it and ends that hold.
 */
import { pictures } from "@assets/pictures/weather";
import { type ReactNode, useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { Icon } from "@/ui/icon";
import { useScreen } from "@/ui/screen/use-screen";
import { byQuarter, Sheet, type SheetHandle } from "@/ui/sheet";
import { sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import type { DayWeather } from "../forecast";
import { ForecastPart } from "../forecast-part";
import { useHold } from "../hold";
import { DayDetails } from "./details";
import { fallsInAll, rainChance } from "./measures";
import { Outside } from "./outside";
import { DaySkeleton } from "./skeleton";

/**
 * The sheet's content is created here and passed down as children. When Panelled changes its own
 * height state, these elements stay the same objects, so React can skip them.
 */
export function Today() {
  return (
    <ForecastPart of={({ today }) => today} skeleton={<DaySkeleton />}>
      {({ weather, air }) => (
        <Panelled weather={weather}>
          <ChanceOfRain weather={weather} />
          <DayDetails weather={weather} air={air} />
        </Panelled>
      )}
    </ForecastPart>
  );
}

/** The height of the folded panel: its handle and the chance of rain. */
const FOLDED = 69;
/** The height of the handle, which is above the page while the panel is open. */
const HANDLE = 23;

/** The current weather, and a panel over it. What is in the panel isn't drawn anew with its height. */
function Panelled({ weather, children }: { weather: DayWeather; children: ReactNode }) {
  const { t } = useLang("weather");
  const { navigation } = useScreen();
  const hold = useHold();
  const panel = useRef<SheetHandle>(null);
  // A guess for the first drawing, until onLayout gives the real height. As the handle is added
  // again below, the sheet opens to the screen's height less 120 at first; a measured 700 then
  // makes it 723, which puts the handle above the page.
  const [height, setHeight] = useState(Common.scaleHeight - 120 - HANDLE);
  // The effect returns what addListener gives back, so that React can end the subscription.
  // Without navigation there is nothing to end.
  useEffect(
    () =>
      navigation?.addListener("blur", () => {
        panel.current?.fold({ atOnce: true });
        // Ends the hold directly, without waiting for the sheet to report that it rests.
        hold("panel", false);
      }),
    [navigation, hold],
  );
  return (
    <View
      style={sharedStyles.container}
      onLayout={({ nativeEvent }) => setHeight(Math.round(nativeEvent.layout.height))}
    >
      <Outside weather={weather} />
      <Sheet
        ref={panel}
        label={t.text("weather_per_hours")}
        lowest={FOLDED}
        open={height + HANDLE}
        settle={byQuarter}
        onRest={(_, isOpen) => hold("panel", isOpen)}
      >
        {children}
      </Sheet>
    </View>
  );
}

function ChanceOfRain({ weather }: { weather: DayWeather }) {
  const { t } = useLang("weather");
  const { shapes } = useCurrentTheme().themeStyles;
  // The amounts are summed before the chance is taken: 0.1 and 0.3 mm make 0.4 mm, which is 20% of
  // the day's 2 mm.
  const chance = rainChance(fallsInAll(weather.by_hours_first_day));
  return (
    <View style={[styles.chance, { borderColor: shapes.dingBorderColor }]}>
      <Icon picture={pictures["weather/umbrella"] ?? {}} style={styles.umbrella} />
      <Text kind="small" style={styles.text}>
        {`${t.text("rain_chance")}: ${chance}%`}
      </Text>
    </View>
  );
}

/**
 * The row is 69 - 24 = 45 high, so together with the handle's 23 it fits into the folded panel.
 */
const styles = StyleSheet.create({
  chance: {
    height: FOLDED - 24,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    // The line only just fits on a narrow phone.
    paddingHorizontal: 8,
    borderTopWidth: 1,
  },
  umbrella: { width: 20, height: 20 },
  text: { flexShrink: 1 },
});
