import { StyleSheet, View } from "react-native";
import { cityRegion } from "@/common";
import { groupPicture, MapButtons, type MapMarker, MapView, useMapControls } from "@/ui/map";
import { sharedStyles } from "@/ui/styles";
import { categoryMarker, markedCategories } from "./markers";
import { sayLocationIsOff } from "./messages";

const COLUMNS = 6;
const GROUPS = 30;

/** For developers: all markers of the reports' map side by side. */
export default function TestMapMarkers() {
  const controls = useMapControls();
  const sources = [
    ...markedCategories.map((name) => [name, categoryMarker(name)] as const),
    ...Array.from({ length: GROUPS }, (_, i) => [String(i + 1), groupPicture(i + 1)] as const),
  ];
  const { latitude, longitude } = cityRegion;
  const markers = sources.map(
    ([label, source], n): MapMarker => ({
      id: label,
      coordinate: {
        latitude: latitude + 0.017 - 0.005 * Math.floor(n / COLUMNS),
        longitude: longitude - 0.02 + 0.0075 * (n % COLUMNS),
      },
      pictures: [{ source }],
      label,
    }),
  );
  return (
    <View style={sharedStyles.container}>
      <MapView
        {...controls.map}
        style={StyleSheet.absoluteFill}
        label="TestMapMarkers"
        customMapStyle={controls.nightStyle}
        markers={markers}
      />
      <MapButtons controls={controls} onServiceOff={() => sayLocationIsOff("TestMapMarkers")} />
    </View>
  );
}
