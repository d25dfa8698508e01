import { useLang } from "@/services/context";
import { MapButton } from "./map-button";

interface Props {
  /** Makes the map's spans so many times as wide. */
  zoom: (factor: number) => void;
  small?: boolean;
  /** The pair's distance from one of the map's edges. */
  top?: number;
  bottom?: number;
}

/** The buttons to zoom in and out, one below the other. */
export function ZoomButtons({ zoom, small, top, bottom = 0 }: Props) {
  const { t } = useLang("common");
  const side = small ? 30 : 45;
  const [upper, lower] =
    top === undefined ? [{ bottom: bottom + side }, { bottom }] : [{ top }, { top: top + side }];
  return (
    <>
      <MapButton
        picture="map/plus"
        label={t.text("acc_map_zoom_in")}
        onPress={() => zoom(0.5)}
        small={small}
        joined="bottom"
        style={upper}
      />
      <MapButton
        picture="map/minus"
        label={t.text("acc_map_zoom_out")}
        onPress={() => zoom(2)}
        small={small}
        joined="top"
        style={lower}
      />
    </>
  );
}
