import { useCallback, useEffect, useRef, useState } from "react";
import { Common } from "@/common";
import { findOwnPosition, getCurrentPosition, sayServiceIsOff } from "@/services/location";
import type { LatLng } from "@/ui/map";
import { useIsInSight, useScreen } from "@/ui/screen/use-screen";

/**
 * Where the person is: she is asked for it once, when the page first shows. Somebody who drives is soon elsewhere, so it is
 * looked up whenever she comes back to the page, and by `follow`.
 */
export function useOwnPlace() {
  const { name } = useScreen();
  const isInSight = useIsInSight();
  const [own, setOwn] = useState<LatLng>();
  const wasAsked = useRef(false);
  const follow = useCallback(async () => {
    const position = await getCurrentPosition("parking", Common.GPSSingleAge);
    if (position) setOwn(position.coords);
  }, []);
  useEffect(() => {
    if (!isInSight) return;
    if (wasAsked.current) {
      follow();
      return;
    }
    wasAsked.current = true;
    const onServiceOff = () =>
      sayServiceIsOff("PARKING_PLACES_SERVICE_LOCATION_ERROR", "parking-places-service-location", name);
    findOwnPosition({ onServiceOff, whenFocused: name }).then((found) => found && setOwn(found));
  }, [isInSight, name, follow]);
  return { own, setOwn, follow };
}
