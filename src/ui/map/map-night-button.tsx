import { useLang } from "@/services/context";
import { MapButton, type MapButtonLook } from "./map-button";

interface Props extends MapButtonLook {
  isNight: boolean;
  toggle: () => void;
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
