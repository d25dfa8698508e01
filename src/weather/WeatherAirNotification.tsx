import { DateTime } from "luxon";
import { ScrollView, StyleSheet } from "react-native";
import { withCommonContext } from "@/services/context";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { Text } from "@/ui/text";
import { TopBar } from "@/ui/top-bar";
import { AirQualityPanel } from "./air/panel";
import type { AirNotification } from "./air/reading";

/** The air at the moment of which a notification tells. */
class WeatherAirNotification extends ScreenBase {
  static componentName = "WeatherAirNotification";

  render() {
    const { airNotification = {} } = this.parameters<"WeatherAirNotification">();
    return (
      <ScreenLayout
        topMenu={<TopBar navigation={this.props.navigation} title={this.t.text("title", "weather")} />}
        page={<Measured {...airNotification} />}
      />
    );
  }
}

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

export default withCommonContext(WeatherAirNotification);
