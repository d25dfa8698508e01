import { useCallback, useEffect, useRef, useState } from "react";
import type { AlertKey } from "@/i18n";
import type { LatLng } from "@/platform/map";
import { findOwnPosition, getCurrentPosition, sayServiceIsOff } from "@/services/location";
import { useIsInSight, useScreen } from "../screen/use-screen";

/**
 * Where the person is: she is asked for it once, when the page first shows. Somebody who drives is soon elsewhere, so it is
 * looked up again whenever she comes back to the page, and by `follow`. The message is for a phone that locates nobody.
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
