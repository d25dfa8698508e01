/**
 * What people searched for and saved. Who signs in next doesn't see it: `services/session/belongings.ts` sets it aside.
 */
export const personal = [
  "BusStopsFavorites",
  "TransportCarsSearchHistory",
  "TransportCarsAddressHistory",
  "TransportCarsSearchHomeAddress",
  "TransportCarsSearchWorkAddress",
  "ParkingPlacesSearchHistory",
  "WASTES_SELECTED_AREA_ID",
  "WASTES_SELECTED_BUILDING_TYPE_ID",
] as const;
export type EntryName = (typeof personal)[number];

/** The same for every user, or removed with the session. */
type Shared =
  | "StartupData"
  | `${"Texts" | "Agreements"}Data`
  | "TextsVersions"
  | "NOTIFICATIONS.touched"
  | `JTRTicketQR${string}`;

export type PlainName = EntryName | Shared;
