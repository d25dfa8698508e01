import { useEffect, useRef, useState } from "react";
import type { LatLng } from "@/platform/map";
import type { MapCamera } from "./camera";

/**
 * Moves a map to what a filter has found, if nothing of that is in view: the map would look as if there were nothing.
 * `found` is undefined until the answer is there.
 */
export function useFound<Item>(
  camera: MapCamera,
  filter: object,
  found: readonly Item[] | undefined,
  locate: (item: Item) => LatLng,
) {
  const [first] = useState(filter);
  const last = useRef<object>(undefined);
  useEffect(() => {
    if (!found || last.current === filter) return;
    const isFirstAnswer = !last.current && filter === first;
    last.current = filter;
    // The user may have moved the map before that came.
    if (!isFirstAnswer || !camera.hasMoved) camera.find(found.map(locate));
  }, [camera, filter, first, found, locate]);
}
