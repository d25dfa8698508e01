import { useEffect, useEffectEvent, useState } from "react";
import { settings } from "@/common";
import { useLang } from "@/services/context";
import { openLink } from "@/services/links";
import { findOwnPosition } from "@/services/location";
import { haversineDistanceKm, type LatLng } from "../map";
import { Text } from "../text";
import { useScreen } from "./use-screen";

/** In milliseconds. */
const OLDEST_POSITION = 10_000;

/** How many kilometres away a place is in a straight line. It is measured once; undefined until that is done. */
export function useDistance(place: LatLng | undefined): number | undefined {
  const { name } = useScreen();
  const [distance, setDistance] = useState<number>();
  const measure = useEffectEvent(async (to: LatLng) => {
    const own = await findOwnPosition({ whenFocused: name }, OLDEST_POSITION);
    return own && haversineDistanceKm(own.latitude, own.longitude, to.latitude, to.longitude);
  });
  const { latitude, longitude } = place ?? {};
  useEffect(() => {
    setDistance(undefined);
    if (latitude === undefined || longitude === undefined) return;
    let isWanted = true;
    measure({ latitude, longitude }).then((found) => isWanted && setDistance(found));
    return () => {
      isWanted = false;
    };
  }, [latitude, longitude]);
  return distance;
}

/** Whole minutes, at the usual speed in the city. */
export const driveMinutes = (kilometres: number) => Math.floor((60 * kilometres) / settings.drivingSpeed);

/** How far it is, and how long it takes to drive there. It shows nothing if the user is there already. */
export function DistanceText({ distance }: { distance: number | undefined }) {
  const { t } = useLang("cards");
  if (!distance || distance < 0.005) return null;
  const minutes = driveMinutes(distance);
  const hours = minutes >= 60 ? `${Math.floor(minutes / 60)}${t.text("h")} ` : "";
  return (
    <Text kind="small" style={{ flexShrink: 1 }}>
      {`${t.text("distance")}: ${Math.round(distance)} ${t.text("km")}`}
      {minutes > 0 && `   ${t.text("drive_time")}: ${hours}${minutes % 60} ${t.text("min")}`}
    </Text>
  );
}

/** A page that shows the way there. */
export const wayTo = (address: string) =>
  `${settings.directions}?daddr=${encodeURIComponent(`${address}, Poland`)}`;

/** Opens the way there in the phone's browser or map. */
export const showWayTo = (address: string) => openLink(wayTo(address));
