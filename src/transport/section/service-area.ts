import { settings } from "@/common";

/** Whether an address is in or around the city: the name of the place may stand anywhere in it. */
export function isAddressInAllowedCity(address: string) {
  const text = address.toLowerCase();
  return !text.includes("undefined") && settings.plannerAllowedLocalities.some((name) => text.includes(name));
}
