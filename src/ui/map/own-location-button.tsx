import { useEffect, useEffectEvent } from "react";
import { useLang } from "@/services/context";
import { ownLocation, type TrackingOptions } from "@/services/location";
import { useScreen, useSignal } from "../screen/use-screen";
import { MapButton } from "./map-button";

interface Props extends Omit<TrackingOptions, "whenFocused" | "signal"> {
  small?: boolean;
  /** Each press leads to the position. Without it, every other press hides it. */
  staysOn?: boolean;
}

/** Shows the user's own position on the map, or hides it. First it asks for the location service and the permission. */
export function OwnLocationButton({ small, staysOn, ...options }: Props) {
  const { t } = useLang("common");
  const { name, navigation } = useScreen();
  const { tracking, onTracking } = options;
  const newSignal = useSignal();
  const toggle = () => {
    const signal = newSignal();
    const before = staysOn && tracking === "on" ? "off" : tracking;
    return ownLocation.toggleTrackLocation({ ...options, tracking: before, signal, whenFocused: name });
  };
  // The page may give up too, when the user does something else.
  useEffect(() => {
    if (tracking === "off") newSignal();
  }, [tracking, newSignal]);
  const giveUp = useEffectEvent(() => {
    newSignal();
    if (tracking === "starting") onTracking("off");
  });
  useEffect(() => {
    const end = navigation?.addListener("blur", () => giveUp());
    return () => {
      end?.();
      giveUp();
    };
  }, [navigation]);
  return (
    <MapButton
      picture={tracking === "on" ? "map/locate-on" : "map/locate"}
      label={t.text("acc_own_location")}
      selected={tracking === "on"}
      busy={tracking === "starting"}
      onPress={toggle}
      small={small}
    />
  );
}
