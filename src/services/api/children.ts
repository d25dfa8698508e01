import type { RequestOptions } from "../http";
import type { Flag } from "../values";
import { address, given, type Id, type Lang } from "./address";
import { changes, once, requests } from "./client";

/** All days are YYYY-MM-DD. */
export interface SentAbsences {
  selected?: { day: string; is_justified?: Flag }[] | null;
  /** What a parent may not change. */
  disabled?: string[] | null;
  error?: string;
}

/** Somebody who may fetch a child, or is to. */
export interface PickupPermission {
  id: Id;
  firstname: string;
  lastname: string;
  pesel: string;
  /** When it was asked for. */
  date: string;
  /** 1: granted, 0: nobody has looked at it yet, else refused. */
  state?: Id | null;
}

/** A child was brought or fetched. */
export interface KindergartenEvent {
  /** As DD.MM.YYYY HH:MM. */
  date: string;
  event_name: string;
  person_name?: string | null;
  /** In złoty, by what is paid for. */
  fee_detailed?: Record<string, Id> | null;
}

/** The kindergartens. */
export const children = {
  getDays: (personId: Id, options?: RequestOptions) =>
    requests.get<{ days?: SentAbsences }>(
      address("/kindergarten/days", { person_id: personId, force_key: 1 }),
      options,
    ),
  /** Reports the child absent on that day, or present again. The status is -1 for somebody who may not. */
  getDay: ({ personId, date }: { personId: Id; date: string }, options?: RequestOptions) =>
    requests.post<{ day?: { status?: Id } }>(
      "/kindergarten/day",
      { person_id: personId, date, force_key: 1 },
      once(options),
    ),
  /** The month is two digits, counted from 1. */
  getEvents: ({ month, year, childId }: { month: string; year: Id; childId: Id }, options?: RequestOptions) =>
    requests.get<{ info?: { events?: KindergartenEvent[] } }>(
      address("/kindergarten/events", { month, year, child_id: childId, force_key: 1 }),
      options,
    ),
  /** Who may fetch a child. */
  getPermissions: (childId: Id, options?: RequestOptions) =>
    requests.get<{ permissions?: PickupPermission[] | { error?: string; status?: Id } }>(
      address("/kindergarten/permissions", { child_id: childId, force_key: 1 }),
      options,
    ),
  addPermission: (
    permission: { childId: Id; firstname: string; lastname: string; pesel: string; cardNumber: string },
    options?: RequestOptions,
  ) =>
    requests.post<{ permission?: { status?: Id } }>(
      "/kindergarten/permissions",
      {
        child_id: permission.childId,
        force_key: 1,
        firstname: permission.firstname,
        lastname: permission.lastname,
        pesel: permission.pesel,
        card_number: permission.cardNumber,
      },
      once(options),
    ),
  deletePermission: (
    { childId, permissionId }: { childId: Id; permissionId: Id },
    options?: RequestOptions,
  ) =>
    requests.get<{ permission?: { status?: Id } }>(
      address("/kindergarten/deletepermissions", {
        child_id: childId,
        permission_id: permissionId,
        force_key: 1,
      }),
      changes(options),
    ),
};

/** Visits at the city hall. Each list comes as a record by id. */
interface Listed<Entry> {
  status?: Id;
  categories?: Record<string, Entry>;
}

export interface Queue {
  title: string;
  description?: string;
}

export interface Matter {
  title: string;
  /** HTML, under the Polish names of its parts. */
  description?: { "Niezbędne dokumenty"?: string; Opłaty?: string } | null;
  /** The page that describes the procedure. */
  case_url?: string;
  /** Where the matter can be settled on the web. */
  cu_url?: string;
}

export interface VisitDay {
  /** As DD.MM.YYYY. */
  day: string;
  time_table?: Record<string, { is_available?: Flag; is_disabled?: Flag }> | null;
}

export interface BookedVisit {
  address: string;
  position: string;
  service: string;
  date: string;
  time: string;
  number: string;
}

export const reservations = {
  getPoints: (options?: RequestOptions) =>
    requests.get<{ status?: Id; points?: Record<string, { name: string; address: string }> }>(
      "/reservations/points",
      options,
    ),
  getCategories: ({ pointId, lang }: { pointId: Id; lang?: Lang }, options?: RequestOptions) =>
    requests.get<Listed<Queue>>(
      address("/reservations/cats", { point_id: pointId, lang: given(lang) }),
      options,
    ),
  getSubcategories: ({ categoryId, lang }: { categoryId: Id; lang?: Lang }, options?: RequestOptions) =>
    requests.get<Listed<Matter>>(
      address("/reservations/subcats", { category_id: categoryId, lang: given(lang) }),
      options,
    ),
  getDays: ({ categoryId, year, month }: { categoryId: Id; year: Id; month: Id }, options?: RequestOptions) =>
    requests.get<{ status?: Id; days?: Record<string, VisitDay> }>(
      address("/reservations/days", { category_id: categoryId, year, month, force_key: 1 }),
      options,
    ),
  make: (
    visit: { categoryId: Id; day: string; timeFrame: Id; name: string; email: string; phone: string },
    options?: RequestOptions,
  ) =>
    requests.post<{ status?: Id } & BookedVisit>(
      "/reservations/make",
      {
        force_key: 1,
        category_id: visit.categoryId,
        day: visit.day,
        email: visit.email,
        name: visit.name,
        time_frame: visit.timeFrame,
        phone: visit.phone,
      },
      once({ refusalIn: ({ status, msg }) => Number(status) !== 0 && msg, ...options }),
    ),
};
