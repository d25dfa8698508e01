import { useLang } from "@/services/context";
import { MapButton } from "./map-button";

interface Props {
  small?: boolean;
  isNight: boolean;
  toggle: () => void;
}

/** Switches the map between the colours of day and night. */
export function MapNightButton({ isNight, toggle, small }: Props) {
  const { t } = useLang("common");
  return (
    <MapButton
      small={small}
      picture="map/theme"
      label={t.text("acc_map_theme")}
      selected={isNight}
      onPress={toggle}
    />
  );
}
