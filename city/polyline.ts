/*
 * Turns a path into short text by writing how far each point lies from the one before.
 */
import type { LatLng } from "@/platform/map";

/** Encodes a line in the format of encoded polylines, with five decimals. */
export function encodePolyline(way: readonly LatLng[]): string {
  let [text, before] = ["", [0, 0]];
  for (const { latitude, longitude } of way) {
    const here = [Math.round(latitude * 1e5), Math.round(longitude * 1e5)];
    for (const i of [0, 1]) {
      const change = (here[i] ?? 0) - (before[i] ?? 0);
      // The sign moves to the lowest bit: 1 becomes 2, written `A`, and -1 becomes 1, written `@`.
      let left = change < 0 ? ~(change << 1) : change << 1;
      for (; left >= 32; left >>= 5) text += String.fromCharCode((32 | (left & 31)) + 63);
      text += String.fromCharCode(left + 63);
    }
    before = here;
  }
  return text;
}
