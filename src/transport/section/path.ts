import type { LatLng } from "@/ui/map";

/** The coordinates of a line or a border. Note the order: servers write the longitude first. */
export type Path = readonly (readonly [longitude: number, latitude: number])[];

/** Decodes an encoded polyline with five decimals. */
export function decodePolyline(text: string): Path {
  const path: [number, number][] = [];
  let place = 0;
  const change = () => {
    let sum = 0;
    for (let shift = 0; place < text.length; shift += 5) {
      const digit = text.charCodeAt(place++) - 63;
      sum |= (digit & 31) << shift;
      if (digit < 32) break;
    }
    return sum & 1 ? ~(sum >> 1) : sum >> 1;
  };
  for (let [latitude, longitude] = [0, 0]; place < text.length; ) {
    latitude += change();
    longitude += change();
    path.push([longitude / 1e5, latitude / 1e5]);
  }
  return path;
}

export const onMap = (path: Path): LatLng[] => path.map(([longitude, latitude]) => ({ latitude, longitude }));
