import { address, given, type Id } from "./address";
import { requests, type WhenFocused } from "./client";

/** The kindergartens. */
export const children = {
  getDays: (whenFocused: WhenFocused, personId: Id) =>
    requests.get(whenFocused, address("/kindergarten/days", { person_id: personId, force_key: 1 })),
  getDay: (whenFocused: WhenFocused, personId: Id, date: string) =>
    requests.post(whenFocused, "/kindergarten/day", { person_id: personId, date, force_key: 1 }),
  /** The month is two digits, counted from 1. */
  getEvents: (whenFocused: WhenFocused, month: string, year: Id, childId: Id) =>
    requests.get(
      whenFocused,
      address("/kindergarten/events", { month, year, child_id: childId, force_key: 1 }),
    ),
  /** Who may fetch a child. */
  getPermissions: (whenFocused: WhenFocused, childId: Id) =>
    requests.get(whenFocused, address("/kindergarten/permissions", { child_id: childId, force_key: 1 })),
  addPermission: (
    whenFocused: WhenFocused,
    childId: Id,
    firstname: string,
    lastname: string,
    pesel: string,
    cardNumber: string,
  ) =>
    requests.post(whenFocused, "/kindergarten/permissions", {
      child_id: childId,
      force_key: 1,
      firstname,
      lastname,
      pesel,
      card_number: cardNumber,
    }),
  deletePermission: (whenFocused: WhenFocused, childId: Id, permissionId: Id) =>
    requests.get(
      whenFocused,
      address("/kindergarten/deletepermissions", {
        child_id: childId,
        permission_id: permissionId,
        force_key: 1,
      }),
    ),
};

/** Visits at the city hall. */
export const reservations = {
  getPoints: (whenFocused: WhenFocused) => requests.get(whenFocused, "/reservations/points"),
  getCategories: (whenFocused: WhenFocused, pointId: Id, lang: string | false = false) =>
    requests.get(whenFocused, address("/reservations/cats", { point_id: pointId, lang: given(lang) })),
  getSubcategories: (whenFocused: WhenFocused, categoryId: Id, lang: string | false = false) =>
    requests.get(
      whenFocused,
      address("/reservations/subcats", { category_id: categoryId, lang: given(lang) }),
    ),
  getDays: (whenFocused: WhenFocused, categoryId: Id, year: Id, month: Id) =>
    requests.get(
      whenFocused,
      address("/reservations/days", { category_id: categoryId, year, month, force_key: 1 }),
    ),
  make: (
    whenFocused: WhenFocused,
    categoryId: Id,
    day: string,
    email: string,
    name: string,
    timeFrame: Id,
    phone: string,
  ) =>
    requests.post(whenFocused, "/reservations/make", {
      force_key: 1,
      category_id: categoryId,
      day,
      email,
      name,
      time_frame: timeFrame,
      phone,
    }),
};
