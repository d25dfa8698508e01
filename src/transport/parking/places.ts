import { type LatLng, nearestFirst } from "@/ui/map";

type Id = number | string;
type Degrees = number | string;

/** One parking space, from its sensor. The first space of a place also describes the whole place. */
export interface Space {
  id: Id;
  lat: Degrees;
  lon: Degrees;
  status?: string;
  /** Street and house number. */
  Ulica?: string;
  "Godziny otwarcia"?: string;
  "Opis Parkingu"?: string;
  /** Addresses of pictures, separated by commas. */
  Galeria?: string;
  /** The address of a panorama of the street. */
  SV?: string;
}

/** A place as the server sends it. */
interface SentPlace {
  id: Id;
  lat?: Degrees;
  lon?: Degrees;
  free?: number;
  /** Above 0, the place is drawn as an arrow. */
  own?: number;
  parkings?: (Partial<Space> & { delete?: boolean })[] | null;
  delete?: boolean;
}

/** Several spaces side by side. A `Place` never changes: each answer makes new ones. */
export interface Place {
  id: Id;
  location: LatLng;
  /** The number of free spaces. */
  free: number;
  isArrow?: boolean;
  spaces: Space[];
}

export interface FeedReply {
  message?: string;
  key?: Id;
  /** All places, or a list of changes. */
  thingsboard?: { parkings?: SentPlace[]; unified?: object } | SentPlace[];
}

export interface Feed {
  key?: Id;
  places: Place[];
  /** Fields that all places share. */
  unified?: object;
}

/** The places after an answer; `undefined` if it says nothing about them. */
export function feedAfter({ key, thingsboard }: FeedReply, before?: Feed): Feed | undefined {
  if (!thingsboard) return;
  const whole = Array.isArray(thingsboard) ? {} : thingsboard;
  const unified = before?.unified ?? whole.unified;
  const sent = Array.isArray(thingsboard) ? thingsboard : (whole.parkings ?? []);
  const places = new Map(
    (whole.parkings ? undefined : before?.places)?.map((place) => [String(place.id), place]),
  );
  for (const item of sent) {
    const id = String(item.id);
    const known = places.get(id);
    if (item.delete) places.delete(id);
    else if (known) places.set(id, changed(known, item));
    else if (Number(item.lat) && Number(item.lon)) places.set(id, placeIn({ ...item, ...unified }));
  }
  return before || places.size > 0 ? { key, places: [...places.values()], unified } : undefined;
}

const placeIn = ({ id, lat, lon, free, own, parkings }: SentPlace): Place => ({
  id,
  location: { latitude: Number(lat), longitude: Number(lon) },
  free: freeOf(free),
  isArrow: Number(own) > 0,
  spaces: (parkings ?? []) as Space[],
});

const changed = (place: Place, { lat, lon, free, parkings }: SentPlace): Place => ({
  ...place,
  location: {
    latitude: Number(lat) || place.location.latitude,
    longitude: Number(lon) || place.location.longitude,
  },
  free: freeOf(free),
  spaces: (parkings ?? []).reduce(withSpace, place.spaces),
});

const freeOf = (sent: unknown) => Math.max(0, Number(sent) || 0);

function withSpace(spaces: Space[], change: Partial<Space> & { delete?: boolean }): Space[] {
  const isMeant = ({ id }: Space) => String(id) === String(change.id);
  if (change.delete) return spaces.filter((space) => !isMeant(space));
  if (!spaces.some(isMeant)) return [...spaces, change as Space];
  // An empty value means no change.
  const news = Object.fromEntries(Object.entries(change).filter(([, value]) => value));
  return spaces.map((space) => (isMeant(space) ? { ...space, ...news } : space));
}

/** The description of a place; empty for some places. */
export const aboutPlace = ({ spaces: [first] }: Place): Partial<Space> => first ?? {};

export const streetOf = (place: Place) => aboutPlace(place).Ulica || "No address";

/** Nearest first. */
export const byDistance = (places: readonly Place[], from: LatLng) =>
  nearestFirst(places, from, ({ location }) => location);

const separators = [",", ".", "-", ":", "~", "!", ";", "?", "/", "\\"];

/** Such as 5, 5a or 12. Every street has these, so they don't narrow a search. */
const isHouseNumber = (word: string) => /^\d+\p{L}?$/u.test(word);

/** Whether the name of the street has one of the typed words. */
export function isInStreet(place: Place, typed: string) {
  const street = aboutPlace(place).Ulica?.toLowerCase() ?? "";
  const text = separators.reduce((left, separator) => left.replace(separator, " "), typed.toLowerCase());
  return text.split(" ").some((word) => word && !isHouseNumber(word) && street.includes(word));
}

export const placeOfSpace = ({ lat, lon }: Space): LatLng => ({
  latitude: Number(lat),
  longitude: Number(lon),
});
