/** Lists of ids: the favourites, and what the user has read. */
const idLists = ["FAVORITES", "FAVORITES_EVENTS", "FAVORITES_ALERTS", "FAVORITES_PARTNERS", "READ"] as const;
export type IdList = (typeof idLists)[number];

/** What belongs to a person. When somebody else signs in, it is set aside (`services/session/belongings.ts`). */
export const personal = {
  plain: [
    "BusStopsFavorites",
    "TransportCarsSearchHistory",
    "TransportCarsAddressHistory",
    "TransportCarsSearchHomeAddress",
    "TransportCarsSearchWorkAddress",
    "ParkingPlacesSearchHistory",
    "WASTES_SELECTED_AREA_ID",
    "WASTES_SELECTED_BUILDING_TYPE_ID",
  ],
  secure: [...idLists, "EDUCATION.readAnnouncements"],
} as const;

/** Removed when the session ends, or of no use to anybody else. */
type OfSession =
  "KEY" | "TOKEN" | "USER_ID" | "PIN" | "BIO" | `${"PIN" | "BIO"}.${string}` | `JTRTicketQR${string}`;

/** Belongs to the person whose id is in the name. */
type WithOwner = `EDUCATION.${string}.${string}` | `${string}.of.${string}`;

/** The same for everybody who uses the phone. */
type Shared =
  | "StartupData"
  | "TextsData"
  | "TextsVersions"
  | "AgreementsData"
  | "DRAFTS.key"
  | "ONBOARDED"
  | "SETTINGS"
  | `${"SETTINGS" | "ALERTS" | "NOTIFICATIONS"}.${string}`;

/** A phone has several users: a new name has to say whose it is, by the list that it joins. */
export type StoredName = (typeof personal)["plain" | "secure"][number] | OfSession | WithOwner | Shared;
