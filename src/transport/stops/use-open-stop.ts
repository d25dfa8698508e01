import { useCallback } from "react";
import { stopsOfName, stopWithDepartures } from "./queries";
import type { Id } from "./records";
import { useOpening } from "./use-views";
import type { View } from "./views";

/** Opens a stop from a list (by its id or its name), or a stop of the trip on show. */
export function useOpenStop() {
  const opening = useOpening();
  const openStop = useCallback(
    (id: Id) =>
      opening(stopWithDepartures(id), (stop, views) => [...views, { kind: "stop", stop, isBalloon: false }]),
    [opening],
  );
  const openName = useCallback(
    (groupId: Id) =>
      opening(stopsOfName(groupId), (stops, views) => {
        const [stop, ...others] = stops;
        if (!stop) return views;
        const view: View = others.length
          ? { kind: "stop switch", stops }
          : { kind: "stop", stop, isBalloon: false };
        return [...views, view];
      }),
    [opening],
  );
  const openInTrip = useCallback(
    (id: Id) =>
      opening(stopWithDepartures(id), (stop, views) => [
        ...views.filter(({ kind }) => kind !== "trip stop"),
        { kind: "trip stop", stop },
      ]),
    [opening],
  );
  return { openStop, openName, openInTrip };
}
