import { useDeferredValue, useMemo, useState } from "react";
import type { MapMarker, MapViewProps } from "@/platform/map";
import { besideEachOther } from "./apart";
import { cluster, type Group, type Grouping, isAround, reaches } from "./clusters";
import { MapView } from "./map-view";
import { isIn, shownFrom } from "./regions";

interface Props<T> extends MapViewProps {
  items: readonly T[];
  /** These are never grouped. What moves belongs here, so that the others aren't grouped anew all the time. */
  loners?: readonly T[];
  /** Has to be the same object from one drawing to the next, or all items are grouped anew each time. */
  grouping: Grouping<T>;
  /** Off: everything stands alone at every zoom level. */
  clustering?: boolean;
  renderMarker: (item: T) => MapMarker;
  renderCluster: (group: Group) => MapMarker;
}

const none: [] = [];

/**
 * A map of many things. Those that are close together become one marker until the user zooms in.
 *
 *     const controls = useMapControls();
 *     <ClusteredMap
 *       {...controls.map}
 *       label={t.text("map", "fillings")}
 *       customMapStyle={controls.nightStyle}
 *       items={reports}
 *       grouping={grouping} // { locate: (report) => report.location }, made once
 *       renderMarker={renderMarker} // (report) => ({ id, coordinate, pictures: [{ source }], label, onPress })
 *       renderCluster={renderCluster} // (group) => groupMarker(group, controls.camera.closeUpTo)
 *     />
 *     <MarkersPreload pictures={…} />
 *     <MapButtons controls={controls} onServiceOff={…} />
 */
export function ClusteredMap<T>({
  items,
  loners = none,
  grouping,
  clustering = true,
  renderMarker,
  renderCluster,
  ...map
}: Props<T>) {
  const { markers, initialRegion, minZoomLevel = 0, onRegionChangeComplete } = map;
  const [region, setRegion] = useState(() => shownFrom(minZoomLevel, initialRegion));
  // Who looks at a place far from everything may zoom out to find it.
  const isFar = useMemo(() => {
    const closest = shownFrom(minZoomLevel, region);
    return items.length > 0 && !items.some((item) => isAround(closest, grouping.locate(item)));
  }, [items, grouping, region, minZoomLevel]);
  const clusters = useMemo(
    () => cluster(items, clustering ? grouping : { ...grouping, maxZoom: -1 }),
    [items, grouping, clustering],
  );
  const grouped = useMemo(() => {
    const { alone, groups } = clusters.within(region);
    return [...besideEachOther(alone.map(renderMarker), region), ...groups.map(renderCluster)];
  }, [clusters, region, renderMarker, renderCluster]);
  const single = useMemo(
    () => loners.filter((item) => isAround(region, grouping.locate(item))).map(renderMarker),
    [loners, grouping, region, renderMarker],
  );
  const all = useMemo(() => [...grouped, ...single, ...(markers ?? [])], [grouped, single, markers]);
  // There can be hundreds, so the first ones that a new map draws are those in sight.
  const [hasBegun, setBegun] = useState(false);
  if (!hasBegun && all.length > 0) setBegun(true);
  const areFirstDrawn = useDeferredValue(hasBegun, false);
  const drawn = useMemo(
    () => (areFirstDrawn ? all : all.filter(({ coordinate }) => isIn(region, coordinate))),
    [areFirstDrawn, all, region],
  );
  return (
    <MapView
      {...map}
      minZoomLevel={isFar ? undefined : map.minZoomLevel}
      markers={drawn}
      onRegionChangeComplete={(now) => {
        // More is drawn than the view shows: as long as that is enough, nothing is grouped anew.
        if (!reaches(region, now)) setRegion(now);
        onRegionChangeComplete?.(now);
      }}
    />
  );
}
