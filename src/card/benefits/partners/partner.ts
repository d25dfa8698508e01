import type { Flag, Id } from "@/services/values";
import type { LatLng } from "@/ui/map";
import type { DiscountRecord } from "../discounts/discount";
import type { WeeklyHours } from "./opening-hours";

/** A partner as the card's server sends it. In a list it has fewer fields than on its own page. */
export interface SentPartner {
  id: Id;
  name: string;
  address?: string;
  lat?: Id | null;
  lng?: Id | null;
  categories?: readonly Id[];
  benefits?: readonly DiscountRecord[];
  description?: string;
  stripped?: string;
  gallery?: readonly { name?: string | null }[] | null;
  hours?: WeeklyHours | null;
  is_open_24_7?: Flag;
  phone?: string;
  www?: string;
  pricelist_url?: string;
  email?: string;
  primary_image?: string;
  logo?: string;
}

export type PartnerRecord = ReturnType<typeof partnerOf>;

export const partnerOf = (sent: SentPartner) => ({
  ...sent,
  image: sent.primary_image || sent.logo,
  phone: sent.phone || phoneIn(sent.description),
  hours: sent.hours ?? {},
  photos: sent.gallery?.flatMap(({ name }) => name || []) ?? [],
  benefits: sent.benefits ?? [],
  location: locationOf(sent),
});

/** Some partners have no place in the city. */
function locationOf({ lat, lng }: SentPartner): LatLng | undefined {
  const [latitude, longitude] = [Number(lat), Number(lng)];
  return latitude && longitude ? { latitude, longitude } : undefined;
}

/** Partners who leave the phone number empty often write it into their description. */
const phoneIn = (description = "") => /.tel\. ([^<]*)</is.exec(description)?.[1]?.trim();
