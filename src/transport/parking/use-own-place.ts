import { useEffect, useState } from "react";
import { findOwnPosition, sayServiceIsOff } from "@/services/location";
import type { LatLng } from "@/ui/map";
import { usePageShown } from "@/ui/pages";
import { useScreen } from "@/ui/screen/use-screen";

/** Where the person is: she is asked for it once, when the page first shows. */
export function useOwnPlace() {
  const { name } = useScreen();
  const isShown = usePageShown();
  const [place, setPlace] = useState<LatLng>();
  const [isWanted, setWanted] = useState(false);
  if (isShown && !isWanted) setWanted(true);
  useEffect(() => {
    if (!isWanted) return;
    const onServiceOff = () =>
      sayServiceIsOff("PARKING_PLACES_SERVICE_LOCATION_ERROR", "parking-places-service-location", name);
    findOwnPosition({ onServiceOff, whenFocused: name }).then(setPlace);
  }, [isWanted, name]);
  return place;
}
