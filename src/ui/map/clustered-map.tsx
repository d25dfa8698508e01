import { useMemo, useState } from "react";
import { type MapMarker, MapView, type MapViewProps } from "@/platform/map";
import { cluster, type Group, type Grouping, isAround, reaches } from "./clusters";

interface Props<T> extends MapViewProps {
  items: readonly T[];
  /** These always stand alone. Let what moves be among them: the others aren't grouped anew because of it. */
  loners?: readonly T[];
  /** Keep it the same object from one drawing to the next, or the items are grouped anew each time. */
  grouping: Grouping<T>;
  /** Off: everything stands alone at every zoom level. */
  clustering?: boolean;
  renderMarker: (item: T) => MapMarker;
  renderCluster: (group: Group) => MapMarker;
}

const none: [] = [];

/** A map of many things: those that stand close together become one marker until the person zooms in. */
export function ClusteredMap<T>({
  items,
  loners = none,
  grouping,
  clustering = true,
  renderMarker,
  renderCluster,
  ...map
}: Props<T>) {
  const { markers, initialRegion, onRegionChangeComplete } = map;
  const [region, setRegion] = useState(initialRegion);
  const clusters = useMemo(
    () => cluster(items, clustering ? grouping : { ...grouping, maxZoom: -1 }),
    [items, grouping, clustering],
  );
  const grouped = useMemo(() => {
    const { alone, groups } = clusters.within(region);
    return [...alone.map(renderMarker), ...groups.map(renderCluster)];
  }, [clusters, region, renderMarker, renderCluster]);
  const single = useMemo(
    () => loners.filter((item) => isAround(region, grouping.locate(item))).map(renderMarker),
    [loners, grouping, region, renderMarker],
  );
  const drawn = useMemo(() => [...grouped, ...single, ...(markers ?? [])], [grouped, single, markers]);
  return (
    <MapView
      {...map}
      markers={drawn}
      onRegionChangeComplete={(now) => {
        // What is drawn reaches farther than the view: while that holds, nothing is computed anew.
        if (!reaches(region, now)) setRegion(now);
        onRegionChangeComplete?.(now);
      }}
    />
  );
}
