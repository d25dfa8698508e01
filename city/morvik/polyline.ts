import { toDegrees } from ".";
import { distance, type Point } from "./geometry";

export const lengthOf = (way: readonly Point[]) =>
  way.reduce((sum, at, i) => sum + distance(way[i - 1] ?? at, at), 0);

/** A way as map services send it: the steps from point to point, in hundred thousandths of a degree. */
export function encodePolyline(way: readonly Point[]) {
  let text = "";
  let last = [0, 0];
  for (const at of way) {
    const { latitude, longitude } = toDegrees(at);
    const here = [latitude, longitude].map((degrees) => Math.round(degrees * 1e5));
    text += here.map((value, i) => encoded(value - (last[i] ?? 0))).join("");
    last = here;
  }
  return text;
}

function encoded(step: number) {
  let text = "";
  let rest = step < 0 ? ~(step << 1) : step << 1;
  for (; rest >= 32; rest >>= 5) text += String.fromCharCode((32 | (rest & 31)) + 63);
  return text + String.fromCharCode(rest + 63);
}
