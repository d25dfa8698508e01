import type { StyleProp, ViewStyle } from "react-native";
import { useLang } from "@/services/context";
import { MapButton } from "./map-button";

interface Props {
  isNight: boolean;
  toggle: () => void;
  small?: boolean;
  /** Its place over the map: `top` or `bottom`. */
  style?: StyleProp<ViewStyle>;
}

/** From the day's colours to the night's, and back. */
export function MapNightButton({ isNight, toggle, ...look }: Props) {
  const { t } = useLang("common");
  return (
    <MapButton
      {...look}
      picture="map/theme"
      label={t.text("acc_map_theme")}
      selected={isNight}
      onPress={toggle}
    />
  );
}
