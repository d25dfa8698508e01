import { useCallback, useEffect, useRef, useState } from "react";
import type { AlertKey } from "@/i18n";
import { findOwnPosition, getCurrentPosition, sayServiceIsOff } from "@/services/location";
import type { LatLng } from "@/ui/map";
import { useIsInSight, useScreen } from "@/ui/screen/use-screen";

/**
 * The user's position. When the page first shows, the app asks for permission if need be. Later it only looks again:
 * each time the page comes back to the front, and when `follow` is called. The message `serviceOff` shows if the
 * phone can't be located.
 */
export function useOwnPlace(serviceOff: AlertKey, tag: string) {
  const { name } = useScreen();
  const isInSight = useIsInSight();
  const [own, setOwn] = useState<LatLng>();
  const wasAsked = useRef(false);
  const follow = useCallback(async () => {
    const position = await getCurrentPosition("useOwnPlace", 0);
    if (position) setOwn(position.coords);
  }, []);
  useEffect(() => {
    if (!isInSight) return;
    if (wasAsked.current) {
      follow();
      return;
    }
    wasAsked.current = true;
    const onServiceOff = () => sayServiceIsOff(serviceOff, tag, name);
    findOwnPosition({ onServiceOff, whenFocused: name }).then((found) => found && setOwn(found));
  }, [isInSight, name, follow, serviceOff, tag]);
  return { own, setOwn, follow };
}
