import { useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import { MapButton } from "./map-button";
import { NightMapStyle } from "./night-style";

const DAY: typeof NightMapStyle = [];

/** The map's look by day or by night: the last choice holds for the next map too. */
export function useMapNight() {
  const [isNight, setIsNight] = useState(Boolean(Common.is_map_night));
  const toggle = () => {
    Common.is_map_night = !isNight;
    setIsNight(!isNight);
  };
  return { customMapStyle: isNight ? NightMapStyle : DAY, isNight, toggle };
}

interface Props {
  isNight: boolean;
  toggle: () => void;
  /** Its place over the map: `top` or `bottom`. */
  style?: StyleProp<ViewStyle>;
}

export function NightButton({ isNight, toggle, style }: Props) {
  const { t } = useLang("common");
  return (
    <MapButton
      picture="map/theme"
      label={t.text("acc_map_theme")}
      selected={isNight}
      onPress={toggle}
      style={style}
    />
  );
}
