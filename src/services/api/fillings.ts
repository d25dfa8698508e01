import type { RequestOptions } from "../http";
import { flag, type Id, ifSet } from "./address";
import { get, post, refusalInInfo } from "./client";

export interface ReportConditions {
  /** Only the user's own reports. */
  my?: boolean;
  category?: Id;
  /** Written as 2030-01-31; both days are included. */
  dateFrom?: string;
  dateTo?: string;
  query?: string;
  district?: Id;
  filterType?: string;
  filterOrder?: string;
}

/**
 * Residents' reports of faults and damage. A report is sent in three steps: the place, the pictures, the description.
 * Each step may be repeated: a report counts only once it is complete, and only once.
 */
export const fillings = {
  /** One page of the list, or all reports for the map. */
  getList: (wanted: ReportConditions & ({ page: number } | { map: true }), options?: RequestOptions) => {
    const { my, category = "", dateFrom, dateTo, query, district, filterType, filterOrder } = wanted;
    return get("/fillings/list", {
      session: true,
      query: {
        my: flag(my),
        category,
        ...("map" in wanted ? { map: 1 } : { page: wanted.page }),
        filterType: ifSet(filterType),
        filterOrder: ifSet(filterOrder),
        date_from: ifSet(dateFrom),
        date_to: ifSet(dateTo),
        query: ifSet(query),
        district: ifSet(district),
      },
      ...options,
    });
  },
  get: (id: Id, options?: RequestOptions) =>
    get("/fillings/get", { session: true, query: { id }, ...options }),
  delete: (id: Id, options?: RequestOptions) =>
    get("/fillings/delete", { session: true, query: { id }, changes: "again", ...options }),
  getSubcategories: (options?: RequestOptions) => get("/fillings/subcategories", options),
  getLeftToSubmit: (options?: RequestOptions) =>
    get("/fillings/left_to_submit", { session: true, ...options }),

  preAdd: (
    report: { categoryId: Id; typeId: Id; lat: number; lng: number; address: string },
    options?: RequestOptions,
  ) =>
    post("/fillings/dopreadd", {
      session: true,
      body: {
        category_id: report.categoryId,
        rodzaj_id: report.typeId,
        lng: report.lng,
        lat: report.lat,
        address: report.address,
      },
      changes: false,
      refusalIn: refusalInInfo,
      ...options,
    }),
  /** The pictures count from 1; each is a JPEG in Base64. */
  addPicture: (
    { id, number, picture }: { id: Id; number: number; picture: string },
    options?: RequestOptions,
  ) =>
    post("/fillings/addpictures", {
      session: true,
      body: { id, [`picture${number}`]: picture },
      changes: false,
      refusalIn: refusalInInfo,
      ...options,
    }),
  completeAdd: ({ id, text }: { id: Id; text: string }, options?: RequestOptions) =>
    post("/fillings/completewithpictures", {
      session: true,
      body: { id, text },
      changes: "again",
      refusalIn: refusalInInfo,
      ...options,
    }),
};
