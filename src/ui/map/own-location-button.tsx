import { useLang } from "@/services/context";
import { ownLocation, type TrackingOptions } from "@/services/location";
import { useScreen } from "../screen/use-screen";
import { MapButton, type MapButtonLook } from "./map-button";

type Props = MapButtonLook & Omit<TrackingOptions, "whenFocused">;

/** Shows people where they are on the map, or stops it; asks for the location service and the permission first. */
export function OwnLocationButton({ small, style, ...options }: Props) {
  const { t } = useLang("common");
  const { name } = useScreen();
  const { tracking } = options;
  return (
    <MapButton
      picture={tracking === "on" ? "map/locate-on" : "map/locate"}
      label={t.text("acc_own_location")}
      selected={tracking === "on"}
      busy={tracking === "starting"}
      onPress={() => ownLocation.toggleTrackLocation({ ...options, whenFocused: name })}
      small={small}
      style={style}
    />
  );
}
