import { DateTime } from "luxon";
import { ScrollView, StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { readReply } from "@/services/replies";
import { ScreenLayout, screen } from "@/ui/screen";
import { Text } from "@/ui/text";
import { AirQualityPanel } from "./air/panel";
import { airNotification, type Reading } from "./air/reading";

/** The quality of the air that a notification reported. */
export default screen("WeatherAirNotification", ({ airNotification: data = {} }) => (
  <ScreenLayout title={useLang("weather").t.text("title")}>
    <Measured {...readReply({ data, asked: "A notification" }, airNotification)} />
  </ScreenLayout>
));

function Measured({ station, timestamp = 0, ...reading }: Partial<Reading>) {
  const time = timestamp > 0 && DateTime.fromSeconds(timestamp).toFormat("HH:mm dd.MM.yyyy");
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
