import { useCallback, useEffect, useRef, useState } from "react";
import type { AlertKey } from "@/i18n";
import type { LatLng } from "@/platform/map";
import { findOwnPosition, getCurrentPosition, POSITION_LASTS, sayServiceIsOff } from "@/services/location";
import { useIsInSight, useScreen } from "../screen/use-screen";

/**
 * The user's position. When the page first shows, the app asks for permission if need be. Later it only looks again:
 * each time the page comes back to the front, and when `follow` is called. The message `serviceOff` shows if the
 * phone can't be located. A position that is old by then is forgotten.
 */
export function useOwnPlace(serviceOff: AlertKey, tag: string) {
  const { name } = useScreen();
  const isInSight = useIsInSight();
  const [own, setPlace] = useState<LatLng>();
  const foundAt = useRef(0);
  const wasAsked = useRef(false);
  const setOwn = useCallback((place: LatLng) => {
    foundAt.current = Date.now();
    setPlace(place);
  }, []);
  const follow = useCallback(async () => {
    const position = await getCurrentPosition("useOwnPlace", 0);
    if (position) setOwn(position.coords);
    else if (Date.now() - foundAt.current > POSITION_LASTS) setPlace(undefined);
  }, [setOwn]);
  useEffect(() => {
    if (!isInSight) return;
    if (wasAsked.current) {
      follow();
      return;
    }
    wasAsked.current = true;
    const onServiceOff = () => sayServiceIsOff(serviceOff, tag, name);
    findOwnPosition({ onServiceOff, whenFocused: name }).then((found) => found && setOwn(found));
  }, [isInSight, name, follow, setOwn, serviceOff, tag]);
  return { own, setOwn, follow };
}
