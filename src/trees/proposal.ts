import { flag, id, list, number, type Read, record, text } from "@/services/replies";
import type { LatLng } from "@/ui/map";

/** A pupil's proposal for a tree. In a list it has fewer fields than on its own page. */
export const proposal = record(
  { id },
  {
    lat: number,
    lng: number,
    /** 05.03.2026, possibly with a time. */
    date: text,
    total_votes: number,
    address: text,
    /** It may have HTML. */
    text,
    /** Paths on the city's website. */
    thumbs: list(text),
    is_mine: flag,
    is_voted_by_me: flag,
  },
);
export interface Proposal extends Read<typeof proposal> {}

export const placeOf = ({ lat = Number.NaN, lng = Number.NaN }: Proposal): LatLng => ({
  latitude: lat,
  longitude: lng,
});

/** A proposal without a place can't be shown on a map. */
export const isPlaced = ({ lat, lng }: Proposal) => lat !== undefined && lng !== undefined;

/** The day in the format 2026-03-05. */
export const dayOf = ({ date }: Proposal) =>
  date ? `${date.slice(6, 10)}-${date.slice(3, 5)}-${date.slice(0, 2)}` : undefined;
