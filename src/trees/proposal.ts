import type { Flag, Id } from "@/services/values";
import type { LatLng } from "@/ui/map";

/** A pupil's proposal for a tree. In a list it has fewer fields than on its own page. */
export interface Proposal {
  id: Id;
  lat: Id;
  lng: Id;
  /** 05.03.2026, possibly with a time. */
  date?: string | null;
  total_votes?: Id | null;
  address?: string;
  /** It may have HTML. */
  text?: string;
  /** Paths on the city's website. */
  thumbs?: string[];
  is_mine?: Flag;
  is_voted_by_me?: Flag;
}

export const placeOf = ({ lat, lng }: Proposal): LatLng => ({
  latitude: Number.parseFloat(String(lat)),
  longitude: Number.parseFloat(String(lng)),
});

/** The day in the format 2026-03-05. */
export const dayOf = ({ date }: Proposal) =>
  date ? `${date.slice(6, 10)}-${date.slice(3, 5)}-${date.slice(0, 2)}` : undefined;
