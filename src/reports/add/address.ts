import { settings } from "@/common";

const { cityName } = settings;

export const isInCity = (address: string) => address.toLowerCase().includes(cityName.toLowerCase());

/** A geocoder's address without what every address of the city has: its name, the country and the postcode. */
export function cleanedAddress(found: string): string {
  let address = found
    .replace(cityName, "")
    .replace("Poland", "")
    .replace("Polska", "")
    .replace(/\d\d-\d{3}/, " ")
    .trim()
    .replace(/ {2,}/g, " ");
  while (address.includes(", ,")) address = address.replace(", ,", ",");
  return address.endsWith(",") ? address.slice(0, -1).trim() : address;
}
