import type { MapViewProps } from "@/platform/map";
import { useLang } from "@/services/context";
import { MapButton } from "./map-button";

export type MapType = NonNullable<MapViewProps["mapType"]>;

interface Props {
  small?: boolean;
  mapType: MapType;
  onChange: (mapType: MapType) => void;
}

/** Switches between the drawn map and the view from the air. */
export function MapTypeButton({ mapType, onChange, small }: Props) {
  const { t } = useLang("common");
  return (
    <MapButton
      small={small}
      picture="map/layers"
      label={t.text("acc_map_layers")}
      onPress={() => onChange(mapType === "satellite" ? "standard" : "satellite")}
    />
  );
}
