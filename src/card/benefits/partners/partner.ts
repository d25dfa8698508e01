import { byKey, filled, flag, from, id, list, number, type Read, record, text } from "@/services/replies";
import type { LatLng } from "@/ui/map";
import { discount } from "../discounts/discount";

/** A partner of the resident card. In a list it has fewer fields than on its own page. */
export const partner = from(
  record(
    { id, name: text },
    {
      address: text,
      lat: number,
      lng: number,
      categories: list(id),
      benefits: list(discount),
      description: text,
      stripped: text,
      gallery: list({ name: filled }),
      /** Times of day such as "08:00" under `1_from` and `1_to` for Monday, up to 7 for Sunday. */
      hours: byKey(text),
      is_open_24_7: flag,
      phone: text,
      www: text,
      pricelist_url: text,
      email: text,
      primary_image: text,
      logo: text,
    },
  ),
  ({ lat, lng, ...sent }) => ({
    ...sent,
    image: sent.primary_image || sent.logo,
    phone: sent.phone || phoneIn(sent.description),
    photos: sent.gallery.map(({ name }) => name),
    /** Some partners have no place in the city. */
    location: lat && lng ? ({ latitude: lat, longitude: lng } satisfies LatLng) : undefined,
  }),
);
export interface PartnerRecord extends Read<typeof partner> {}

/** Partners who leave the phone number empty often write it into their description. */
const phoneIn = (description = "") => /.tel\. ([^<]*)</is.exec(description)?.[1]?.trim();
