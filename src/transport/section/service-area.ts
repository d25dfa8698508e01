import { settings } from "@/common";

/** Whether an address names the city or a place around it, anywhere in its text. */
export function isAddressInAllowedCity(address: string) {
  const text = address.toLowerCase();
  return !text.includes("undefined") && settings.plannerAllowedLocalities.some((name) => text.includes(name));
}
