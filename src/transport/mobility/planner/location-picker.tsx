import { useEffect, useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { cityRegion } from "@/common";
import type { AlertKey } from "@/i18n";
import { useLang } from "@/services/context";
import { getAddressByCoordsOSM, sayServiceIsOff } from "@/services/location";
import { getClusterMarkerImages } from "@/services/markers";
import { minZoomLevel } from "@/transport/section";
import { useSettled } from "@/ui/answer/use-settled";
import { AppButton } from "@/ui/button/app-button";
import { PickedAddress } from "@/ui/form/picked-address";
import {
  type LatLng,
  MapColumn,
  MapView,
  NightMapStyle,
  OwnLocationButton,
  regionAt,
  useMapControls,
} from "@/ui/map";
import { useIsInFront, useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import type { LocatedAddress } from "./address";
import { isCoordsInAllowedRange } from "./places";

interface Props {
  start?: LatLng;
  onPick: (place: LocatedAddress) => void;
}

/**
 * Picks a place by moving the map under a fixed pin. It can be saved once the map rests and the address below the
 * pin is known.
 */
export function LocationPicker({ start = cityRegion, onPick }: Props) {
  const { t } = useLang("transport");
  const common = useLang("common").t;
  const { name } = useScreen();
  const { map, own } = useMapControls(regionAt(start, 15));
  const [centre, setCentre] = useState<LatLng>({ latitude: start.latitude, longitude: start.longitude });
  const { place, alert, isLookingUp } = usePlaceAt(centre);
  // Whose own position is far away may zoom out to find the city.
  const isFar = useSettled(!isCoordsInAllowedRange(centre.latitude, centre.longitude));

  const onRegionChange = ({ latitude, longitude }: LatLng) => {
    if (latitude !== centre.latitude || longitude !== centre.longitude) setCentre({ latitude, longitude });
  };
  const onServiceOff = () =>
    sayServiceIsOff("TRANSPORT_CARS_SERVICE_LOCATION_ERROR", "transport-cars-map-service-location", name);
  return (
    <View style={sharedStyles.container}>
      <MapView
        {...map}
        style={StyleSheet.absoluteFill}
        label={t.text("pick_on_map")}
        customMapStyle={NightMapStyle}
        minZoomLevel={isFar ? undefined : minZoomLevel}
        maxZoomLevel={20}
        onRegionChange={onRegionChange}
      />
      <View style={[StyleSheet.absoluteFill, sharedStyles.center, styles.pointer]} aria-hidden>
        <Image source={getClusterMarkerImages(true)} style={styles.pin} />
      </View>
      <PickedAddress
        address={place?.address ?? (alert ? t.text(alert, "alerts") : " ")}
        isLookingUp={isLookingUp}
      />
      <MapColumn bottom={32}>
        <OwnLocationButton {...own} onServiceOff={onServiceOff} />
      </MapColumn>
      <AppButton
        text={common.text("save1")}
        mode={place ? "blue" : "disabled"}
        disabled={!place}
        onPress={() => place && onPick(place)}
        style={styles.save}
      />
    </View>
  );
}

interface Looked {
  at: LatLng;
  place?: LocatedAddress;
  alert?: AlertKey;
}

/** The address at the centre. What was found for another point doesn't count. */
function usePlaceAt(centre: LatLng): Omit<Looked, "at"> & { isLookingUp: boolean } {
  const isInFront = useIsInFront();
  const rested = useSettled(centre);
  const [looked, setLooked] = useState<Looked>();
  const isInside = isCoordsInAllowedRange(centre.latitude, centre.longitude);
  const isRestedInside = isCoordsInAllowedRange(rested.latitude, rested.longitude);
  useEffect(() => {
    if (!isRestedInside || !isInFront) return;
    const search = new AbortController();
    const { signal } = search;
    placeAt(rested, signal).then((found) => !signal.aborted && setLooked({ at: rested, ...found }));
    return () => search.abort();
  }, [rested, isRestedInside, isInFront]);
  if (!isInside) return { alert: "PLANNER_GEOCODE_OUT_OF_ALLOWED_RANGE", isLookingUp: false };
  return looked?.at === centre ? { ...looked, isLookingUp: false } : { isLookingUp: true };
}

async function placeAt({ latitude, longitude }: LatLng, signal: AbortSignal): Promise<Omit<Looked, "at">> {
  try {
    const found = await getAddressByCoordsOSM(latitude, longitude, { signal });
    return found === undefined
      ? { alert: "PLANNER_GEOCODE_NETWORK_FAILED_ERROR" }
      : { place: found || undefined };
  } catch {
    return { alert: "PLANNER_GEOCODE_NETWORK_FAILED_ERROR" };
  }
}

const styles = StyleSheet.create({
  pointer: { pointerEvents: "none" },
  // Puts the tip of the pin in the middle of the map.
  pin: { width: 31, height: 50, transform: [{ translateY: -25 }] },
  save: { position: "absolute", bottom: 20, left: "25%", width: "50%" },
});
