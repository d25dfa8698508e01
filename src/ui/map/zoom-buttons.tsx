import { View } from "react-native";
import { useLang } from "@/services/context";
import { MapButton } from "./map-button";

interface Props {
  /** Makes the map's spans so many times as wide. */
  zoom: (factor: number) => void;
  small?: boolean;
}

/** The buttons to zoom in and out, one below the other. */
export function ZoomButtons({ zoom, small }: Props) {
  const { t } = useLang("common");
  return (
    <View>
      <MapButton
        picture="map/plus"
        label={t.text("acc_map_zoom_in")}
        onPress={() => zoom(0.5)}
        small={small}
        joined="bottom"
      />
      <MapButton
        picture="map/minus"
        label={t.text("acc_map_zoom_out")}
        onPress={() => zoom(2)}
        small={small}
        joined="top"
      />
    </View>
  );
}
