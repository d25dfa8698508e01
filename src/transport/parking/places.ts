import { flag, from, id, list, maybe, number, type Read, record, text } from "@/services/replies";
import { givenIn, isSameId } from "@/services/values";
import { type LatLng, nearestFirst } from "@/ui/map";

/** One parking space, from its sensor. The first space of a place also describes the whole place. */
const space = record(
  { id },
  {
    lat: number,
    lon: number,
    status: text,
    /** Street and house number. */
    Ulica: text,
    "Godziny otwarcia": text,
    "Opis Parkingu": text,
    /** Addresses of pictures, separated by commas. */
    Galeria: text,
    /** The address of a panorama of the street. */
    SV: text,
    /** The space has gone. */
    delete: flag,
  },
);
export interface Space extends Read<typeof space> {}

const fields = {
  lat: number,
  lon: number,
  free: number,
  /** Above 0, the place is drawn as an arrow. */
  own: flag,
  parkings: list(space),
};

/** A place, or what has changed about it. */
const sentPlace = record({ id }, { ...fields, delete: flag });
interface SentPlace extends Read<typeof sentPlace> {}

/** Several spaces side by side. A `ParkingPlace` never changes: each answer makes new ones. */
export interface ParkingPlace {
  id: SentPlace["id"];
  location: LatLng;
  /** The number of free spaces. */
  free: number;
  isArrow?: boolean;
  spaces: Space[];
}

const whole = from(
  record({}, { parkings: list(sentPlace), unified: record({}, fields) }),
  ({ parkings, unified }) => ({ parkings, unified, isChange: false }),
);
const changes = from(list(sentPlace), (parkings) => ({ parkings, unified: undefined, isChange: true }));

/** All places, or a list of changes. */
const thingsboard = (sent: unknown, faults: string[]) =>
  ("parkings" in Object(sent) ? whole : changes)(sent, faults);

export const feed = record({}, { key: id, thingsboard: maybe(thingsboard) });
export interface FeedReply extends Read<typeof feed> {}

export interface Feed extends Pick<FeedReply, "key"> {
  places: ParkingPlace[];
  /** Fields that all places share. */
  unified?: Partial<SentPlace>;
}

/** The places after an answer; `undefined` if it says nothing about them. */
export function feedAfter({ key, thingsboard }: FeedReply, before?: Feed): Feed | undefined {
  if (!thingsboard) return;
  const unified = before?.unified ?? thingsboard.unified;
  const known = thingsboard.isChange ? before?.places : undefined;
  const places = new Map(known?.map((place) => [String(place.id), place]));
  for (const item of thingsboard.parkings) {
    const id = String(item.id);
    const place = places.get(id);
    if (item.delete) places.delete(id);
    else if (place) places.set(id, changed(place, item));
    else if (item.lat && item.lon) places.set(id, placeIn({ ...item, ...givenIn(unified) }));
  }
  return before || places.size > 0 ? { key, places: [...places.values()], unified } : undefined;
}

const placeIn = ({ id, lat = 0, lon = 0, free = 0, own, parkings }: SentPlace): ParkingPlace => ({
  id,
  location: { latitude: lat, longitude: lon },
  free: Math.max(0, free),
  isArrow: own,
  spaces: parkings,
});

const changed = (place: ParkingPlace, { lat, lon, free = 0, parkings }: SentPlace): ParkingPlace => ({
  ...place,
  location: { latitude: lat || place.location.latitude, longitude: lon || place.location.longitude },
  free: Math.max(0, free),
  spaces: parkings.reduce(withSpace, place.spaces),
});

function withSpace(spaces: Space[], change: Space): Space[] {
  const isMeant = ({ id }: Space) => isSameId(id, change.id);
  if (change.delete) return spaces.filter((space) => !isMeant(space));
  if (!spaces.some(isMeant)) return [...spaces, change];
  // An empty value means no change.
  const news = Object.fromEntries(Object.entries(change).filter(([, value]) => value));
  return spaces.map((space) => (isMeant(space) ? { ...space, ...news } : space));
}

/** The description of a place; empty for some places. */
export const aboutPlace = ({ spaces: [first] }: ParkingPlace): Partial<Space> => first ?? {};

export const streetOf = (place: ParkingPlace) => aboutPlace(place).Ulica || "No address";

/** Nearest first. */
export const byDistance = (places: readonly ParkingPlace[], from: LatLng) =>
  nearestFirst(places, from, ({ location }) => location);

const separators = [",", ".", "-", ":", "~", "!", ";", "?", "/", "\\"];

/** Such as 5, 5a or 12. Every street has these, so they don't narrow a search. */
const isHouseNumber = (word: string) => /^\d+\p{L}?$/u.test(word);

/** Whether the name of the street has one of the typed words. */
export function isInStreet(place: ParkingPlace, typed: string) {
  const street = aboutPlace(place).Ulica?.toLowerCase() ?? "";
  const text = separators.reduce((left, separator) => left.replace(separator, " "), typed.toLowerCase());
  return text.split(" ").some((word) => word && !isHouseNumber(word) && street.includes(word));
}

/** Without a position if its sensor is new and hasn't sent one yet. */
export const placeOfSpace = ({ lat, lon }: Space): LatLng | undefined =>
  lat && lon ? { latitude: lat, longitude: lon } : undefined;
