import { DateTime } from "luxon";
import { districtAt, morvik, toDegrees } from "../morvik";
import { addressAt } from "../morvik/addresses";
import { dice, inside, type Point } from "../morvik/geometry";
import { areas, limits } from "../morvik/plan";
import { picture } from "../pictures";
import { BULKY_WASTE, categories, comments } from "./reports";

/** A report as the city stores it. */
export interface Report {
  id: number;
  /** The person who sent it. */
  author: number;
  sent: DateTime;
  status: string;
  text: string;
  comment: string;
  address: string;
  district: number;
  lat: number;
  lng: number;
  thumbs: string[];
  categoryId: string;
  kindId: number;
}

const COUNT = 4200;
const DAYS = 700;
const FIRST_ID = 21_000;

/** The share of each state by age in days: most old reports are done. */
const statusesSince: readonly [days: number, statuses: readonly string[]][] = [
  [2, ["oczekujące", "oczekujące", "otwarte"]],
  [10, ["otwarte", "otwarte", "w trakcie naprawiania", "naprawione"]],
  [40, ["w trakcie naprawiania", "naprawione", "naprawione", "zamknięte"]],
  [DAYS, ["naprawione", "naprawione", "naprawione", "naprawione", "zamknięte", "usunięte"]],
];

/** An address as people write it: the street and the number, then the district. */
function placeAt(latitude: number, longitude: number) {
  const [first = "", second = "", third] = (addressAt(latitude, longitude) ?? "").split(", ");
  const isHouse = /^\d/.test(first);
  const place = isHouse ? `${second} ${first}` : first;
  const area = isHouse ? third : second;
  return area && area !== "Morvik" ? `${place}, ${area}` : place;
}

let written: Omit<Report, "sent">[] | undefined;

/** The same reports at every start, with dates relative to today. */
export function pastReports(now = DateTime.now()): Report[] {
  written ??= write();
  return written.map((report, i) => ({
    ...report,
    thumbs: [...report.thumbs],
    sent: now
      .startOf("day")
      .minus({ days: 1 + Math.floor(daysAgo(i)) })
      .plus({ minutes: daytime(i) }),
  }));
}

/** More of the reports are recent. */
const daysAgo = (i: number) => DAYS * (1 - i / COUNT) ** 1.4;
/** Between seven in the morning and nine in the evening. */
const daytime = (i: number) => Math.floor(60 * (21 - 14 * (daysAgo(i) % 1)));

function write(): Omit<Report, "sent">[] {
  const random = dice(16);
  const one = <T>(things: readonly T[]) => things[Math.floor(random() * things.length)] as T;
  const hundred = categories.flatMap((category) => Array<typeof category>(category.share).fill(category));
  const streets = morvik().roads.filter(({ class: kind }) => kind !== "motorway");
  const onStreets = streets.flatMap(({ line }) => line.filter((point) => inside(point, limits)));
  const onBeaches = areas.flatMap(({ kind, ring }) => (kind === "beach" ? sand(ring) : []));

  return Array.from({ length: COUNT }, (_, i) => {
    const category = one(hundred);
    const kind = one(category.kinds.filter(({ id }) => id !== BULKY_WASTE));
    const at = one(kind.isOnBeach ? onBeaches : onStreets);
    const { latitude, longitude } = toDegrees(at);
    const status = one(statusesSince.find(([days]) => daysAgo(i) < days)?.[1] ?? ["naprawione"]);
    const photos = Math.floor(random() ** 2 * 5);
    return {
      id: FIRST_ID + i,
      author: 5000 + Math.floor(random() * 900),
      status,
      text: one(kind.texts),
      comment: one(comments[status] ?? [""]),
      address: placeAt(latitude, longitude),
      district: districtAt(at).id,
      lat: latitude,
      lng: longitude,
      thumbs: Array.from({ length: photos }, (_, number) => picture(kind.sign, i + number)),
      categoryId: category.id,
      kindId: kind.id,
    };
  });
}

/** The dry side of a beach, which is drawn as a band along the water's edge, out and back. */
const sand = (ring: readonly Point[]) =>
  ring.slice(0, ring.length / 2 - 1).map(([x, y], i): Point => {
    const [landX, landY] = ring[ring.length - 2 - i] as Point;
    return [0.25 * x + 0.75 * landX, 0.25 * y + 0.75 * landY];
  });
