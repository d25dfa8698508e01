import type { LatLng } from "@/platform/map";

/** So often each pair is looked at again: who makes way for one may come too close to another. */
const ROUNDS = 40;

/**
 * Moves groups aside until `least` degrees of longitude lie between them and everything else. What stands alone stays
 * where it is: it has an exact place, a group hasn't.
 */
export function movedApart<Group extends { coordinate: LatLng }>(
  groups: readonly Group[],
  alone: readonly LatLng[],
  least: number,
): Group[] {
  const [first] = groups;
  if (!first) return [];
  // So far north, a degree of latitude is longer than one of longitude.
  const longer = 1 / Math.cos((first.coordinate.latitude * Math.PI) / 180);
  const flat = ({ latitude, longitude }: LatLng) => ({ x: longitude, y: latitude * longer });
  const moving = groups.map(({ coordinate }) => flat(coordinate));
  const all = [...moving, ...alone.map(flat)];
  let isCrowded = true;
  for (let round = 0; isCrowded && round < ROUNDS; round++) {
    isCrowded = false;
    for (const [i, one] of moving.entries())
      for (const [j, other] of all.entries()) {
        const distance = Math.hypot(one.x - other.x, one.y - other.y);
        if (j <= i || distance >= least) continue;
        isCrowded = true;
        // Two in the same place leave it in a direction that is always the same.
        const angle = distance > 0 ? Math.atan2(one.y - other.y, one.x - other.x) : i;
        const makesWay = j < moving.length;
        const way = (1.01 * (least - distance)) / (makesWay ? 2 : 1);
        one.x += way * Math.cos(angle);
        one.y += way * Math.sin(angle);
        if (!makesWay) continue;
        other.x -= way * Math.cos(angle);
        other.y -= way * Math.sin(angle);
      }
  }
  return groups.map((group, i) => {
    const { x, y } = moving[i] ?? flat(group.coordinate);
    return { ...group, coordinate: { latitude: y / longer, longitude: x } };
  });
}
