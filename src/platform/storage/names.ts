/** Lists of ids: the favourites, and what the user has read. */
const idLists = ["FAVORITES", "FAVORITES_EVENTS", "FAVORITES_ALERTS", "FAVORITES_PARTNERS", "READ"] as const;
export type IdList = (typeof idLists)[number];

/**
 * What belongs to a person. It is set aside when they sign out, and is there again when they are back
 * (`services/session/belongings.ts`).
 */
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

type Personal = (typeof personal)["plain" | "secure"][number];

/** What the code that stores it keeps apart itself: it removes this with the session, or the name holds the person's id. */
type KeptApart =
  | "KEY"
  | "TOKEN"
  | "USER_ID"
  | "PIN"
  | "BIO"
  | "DRAFTS.key"
  | `${"PIN" | "BIO"}.${string}`
  | `JTRTicketQR${string}`
  | `EDUCATION.${string}.librus${string}`
  | `${Personal}.of.${string}`;

/** The same for everybody who uses the phone. */
type Shared =
  | "StartupData"
  | "TextsData"
  | "TextsVersions"
  | "AgreementsData"
  | "ONBOARDED"
  | "SETTINGS"
  | `${"SETTINGS" | "ALERTS" | "NOTIFICATIONS"}.${string}`;

/** Several people may use a phone, so each name that is stored says whose it is. A new one is `personal`, unless all may see it. */
export type StoredName = Personal | KeptApart | Shared;
