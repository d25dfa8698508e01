import { DateTime } from "luxon";
import { ScrollView, StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { ScreenLayout, screen } from "@/ui/screen";
import { Text } from "@/ui/text";
import { AirQualityPanel } from "./air/panel";
import type { AirNotification } from "./air/reading";

/** The quality of the air that a notification reported. */
export default screen("WeatherAirNotification", ({ airNotification = {} }) => (
  <ScreenLayout title={useLang("weather").t.text("title")}>
    <Measured {...airNotification} />
  </ScreenLayout>
));

function Measured({ station, timestamp, ...reading }: AirNotification) {
  const time = Number(timestamp) > 0 && DateTime.fromSeconds(Number(timestamp)).toFormat("HH:mm dd.MM.yyyy");
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text kind="title" style={styles.station}>
        {station}
      </Text>
      <AirQualityPanel reading={reading}>{time && <Text kind="small">{time}</Text>}</AirQualityPanel>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 40 },
  station: {
    marginTop: 30,
    marginBottom: 10,
    fontFamily: "overpassregular",
    fontSize: 18,
    lineHeight: 24,
    textAlign: "center",
  },
});
