import type { LatLng, Region } from "@/platform/map";

/** So often each pair is looked at again: who makes way for one may come too close to another. */
const ROUNDS = 40;

/** Two that are so many times the least distance apart never come too close. */
const FAR = 4;

/** Markers with the same place are moved so far apart, as a part of the map's width. */
const BESIDE = 1 / 9;

interface Point {
  x: number;
  y: number;
}

const distance = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);

/**
 * Moves the places of groups aside until `least` degrees of longitude lie between them and everything else. What stands
 * alone stays where it is: it has an exact place, a group hasn't.
 */
export function movedApart(groups: readonly LatLng[], alone: readonly LatLng[], least: number): LatLng[] {
  const [first] = groups;
  if (!first) return [];
  // So far north, a degree of latitude is longer than one of longitude.
  const longer = 1 / Math.cos((first.latitude * Math.PI) / 180);
  const flat = ({ latitude, longitude }: LatLng) => ({ x: longitude, y: latitude * longer });
  const moving = groups.map(flat);
  const all = [...moving, ...alone.map(flat)];
  const pairs = moving.flatMap((one, i) =>
    all.slice(i + 1).flatMap((other, after) => {
      const canMeet = distance(one, other) < FAR * least;
      return canMeet ? { one, other, i, makesWay: i + 1 + after < moving.length } : [];
    }),
  );
  let isCrowded = true;
  for (let round = 0; isCrowded && round < ROUNDS; round++) {
    isCrowded = false;
    for (const { one, other, i, makesWay } of pairs) {
      const gap = distance(one, other);
      if (gap >= least) continue;
      isCrowded = true;
      // Two in the same place leave it in a direction that is always the same.
      const angle = gap > 0 ? Math.atan2(one.y - other.y, one.x - other.x) : i;
      // A little more than needed, so that it needn't be done again.
      const way = (1.01 * least - gap) / (makesWay ? 2 : 1);
      one.x += way * Math.cos(angle);
      one.y += way * Math.sin(angle);
      if (!makesWay) continue;
      other.x -= way * Math.cos(angle);
      other.y -= way * Math.sin(angle);
    }
  }
  return moving.map(({ x, y }) => ({ latitude: y / longer, longitude: x }));
}

/** Moves markers that have exactly the same place aside: only the topmost one could be pressed, however close the map is. */
export function besideEachOther<Marker extends { coordinate: LatLng }>(
  markers: readonly Marker[],
  { longitudeDelta }: Region,
): Marker[] {
  const seen = new Set<string>();
  const shared = new Set<string>();
  const keyOf = ({ coordinate: { latitude, longitude } }: Marker) => `${latitude} ${longitude}`;
  for (const place of markers.map(keyOf)) (seen.has(place) ? shared : seen).add(place);
  const together = markers.filter((marker) => shared.has(keyOf(marker)));
  const least = BESIDE * longitudeDelta;
  // Each starts in a direction of its own: otherwise all would stay in one row.
  const starts = together.map(({ coordinate: { latitude, longitude } }, i) => {
    const angle = (2 * Math.PI * i) / together.length;
    const way = least / 1000;
    return { latitude: latitude + way * Math.sin(angle), longitude: longitude + way * Math.cos(angle) };
  });
  const places = movedApart(starts, [], least);
  return [
    ...markers.filter((marker) => !shared.has(keyOf(marker))),
    ...together.map((marker, i) => ({ ...marker, coordinate: places[i] as LatLng })),
  ];
}
