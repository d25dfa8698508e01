import type { StyleProp, ViewStyle } from "react-native";
import type { MapViewProps } from "@/platform/map";
import { useLang } from "@/services/context";
import { MapButton } from "./map-button";

export type MapType = NonNullable<MapViewProps["mapType"]>;

interface Props {
  mapType: MapType;
  onChange: (mapType: MapType) => void;
  small?: boolean;
  /** Its place over the map: `top` or `bottom`. */
  style?: StyleProp<ViewStyle>;
}

/** From the drawn map to the view from the air, and back. */
export function MapTypeButton({ mapType, onChange, ...look }: Props) {
  const { t } = useLang("common");
  return (
    <MapButton
      {...look}
      picture="map/layers"
      label={t.text("acc_map_layers")}
      onPress={() => onChange(mapType === "satellite" ? "standard" : "satellite")}
    />
  );
}
