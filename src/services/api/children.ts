import type { RequestOptions } from "../http";
import { type Id, ifSet, type Lang } from "./address";
import { get, post } from "./client";

/** The kindergartens. All days are YYYY-MM-DD. */
export const children = {
  getDays: (personId: Id, options?: RequestOptions) =>
    get("/kindergarten/days", {
      session: true,
      query: { person_id: personId },
      ...options,
    }),
  /** Reports the child absent on that day, or present again. The status is -1 for a user who may not do that. */
  getDay: ({ personId, date }: { personId: Id; date: string }, options?: RequestOptions) =>
    post("/kindergarten/day", {
      session: true,
      body: { person_id: personId, date },
      changes: "once",
      ...options,
    }),
  /** The month is two digits, counted from 1. */
  getEvents: ({ month, year, childId }: { month: string; year: Id; childId: Id }, options?: RequestOptions) =>
    get("/kindergarten/events", {
      session: true,
      query: { month, year, child_id: childId },
      ...options,
    }),
  /** The people who may fetch a child. */
  getPermissions: (childId: Id, options?: RequestOptions) =>
    get("/kindergarten/permissions", {
      session: true,
      query: { child_id: childId },
      ...options,
    }),
  addPermission: (
    permission: { childId: Id; firstname: string; lastname: string; pesel: string; cardNumber: string },
    options?: RequestOptions,
  ) =>
    post("/kindergarten/permissions", {
      session: true,
      body: {
        child_id: permission.childId,
        firstname: permission.firstname,
        lastname: permission.lastname,
        pesel: permission.pesel,
        card_number: permission.cardNumber,
      },
      changes: "once",
      ...options,
    }),
  deletePermission: (
    { childId, permissionId }: { childId: Id; permissionId: Id },
    options?: RequestOptions,
  ) =>
    get("/kindergarten/deletepermissions", {
      session: true,
      query: { child_id: childId, permission_id: permissionId },
      changes: "again",
      ...options,
    }),
};

/** Visits at the city hall. */
export const reservations = {
  getPoints: (options?: RequestOptions) => get("/reservations/points", options),
  getCategories: ({ pointId, lang }: { pointId: Id; lang?: Lang }, options?: RequestOptions) =>
    get("/reservations/cats", { query: { point_id: pointId, lang: ifSet(lang) }, ...options }),
  getSubcategories: ({ categoryId, lang }: { categoryId: Id; lang?: Lang }, options?: RequestOptions) =>
    get("/reservations/subcats", {
      query: { category_id: categoryId, lang: ifSet(lang) },
      ...options,
    }),
  getDays: ({ categoryId, year, month }: { categoryId: Id; year: Id; month: Id }, options?: RequestOptions) =>
    get("/reservations/days", {
      session: true,
      query: { category_id: categoryId, year, month },
      ...options,
    }),
  make: (
    visit: { categoryId: Id; day: string; timeFrame: Id; name: string; email: string; phone: string },
    options?: RequestOptions,
  ) =>
    post("/reservations/make", {
      session: true,
      body: {
        category_id: visit.categoryId,
        day: visit.day,
        email: visit.email,
        name: visit.name,
        time_frame: visit.timeFrame,
        phone: visit.phone,
      },
      changes: "once",
      refusalIn: ({ status, msg }) => Number(status) !== 0 && msg,
      ...options,
    }),
};
