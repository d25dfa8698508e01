import { useLang } from "@/services/context";
import { MapButton, type MapButtonLook } from "./map-button";

interface Props extends MapButtonLook {
  isNight: boolean;
  toggle: () => void;
}

/** Switches the map between the colours of day and night. */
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
