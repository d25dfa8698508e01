import { useEffect, useRef } from "react";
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
  const last = useRef<object>(undefined);
  useEffect(() => {
    if (!found || last.current === filter) return;
    last.current = filter;
    camera.find(found.map(locate));
  }, [camera, filter, found, locate]);
}
