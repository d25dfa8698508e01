import type { RequestOptions } from "../http";
import { flag, given, type Id } from "./address";
import { get, post } from "./client";

export interface ReportConditions {
  /** The person's own alone. */
  my?: boolean;
  category?: Id;
  /** As 2030-01-31, both ends included. */
  dateFrom?: string;
  dateTo?: string;
  query?: string;
  district?: Id;
  filterType?: string;
  filterOrder?: string;
}

/** A kind of fault within a category. */
export interface FillingSubcategory {
  id: Id;
  /** The category's id. */
  parent: string;
  title: string;
}

/** How many reports the person may still send today. */
interface Left {
  left_to_submit: number;
}

/**
 * Residents' reports of faults and damage. One is sent in three steps: the place, its pictures, the description.
 * Each may be repeated: only what is complete counts, and only once.
 */
export const fillings = {
  /** A page of them, or for the map all. */
  getList: (wanted: ReportConditions & ({ page: number } | { map: true }), options?: RequestOptions) => {
    const { my, category = "", dateFrom, dateTo, query, district, filterType, filterOrder } = wanted;
    return get("/fillings/list", {
      session: true,
      query: {
        my: flag(my),
        category,
        ...("map" in wanted ? { map: 1 } : { page: wanted.page }),
        filterType: given(filterType),
        filterOrder: given(filterOrder),
        date_from: given(dateFrom),
        date_to: given(dateTo),
        query: given(query),
        district: given(district),
      },
      ...options,
    });
  },
  get: (id: Id, options?: RequestOptions) =>
    get("/fillings/get", { session: true, query: { id }, ...options }),
  delete: (id: Id, options?: RequestOptions) =>
    get<{ success?: number }>("/fillings/delete", {
      session: true,
      query: { id },
      changes: "again",
      ...options,
    }),
  getSubcategories: (options?: RequestOptions) =>
    get<FillingSubcategory[]>("/fillings/subcategories", options),
  getLeftToSubmit: (options?: RequestOptions) =>
    get<Left>("/fillings/left_to_submit", { session: true, ...options }),

  preAdd: (
    report: { categoryId: Id; typeId: Id; lat: number; lng: number; address: string },
    options?: RequestOptions,
  ) =>
    post<{ info?: { id?: Id } }>("/fillings/dopreadd", {
      session: true,
      body: {
        category_id: report.categoryId,
        rodzaj_id: report.typeId,
        lng: report.lng,
        lat: report.lat,
        address: report.address,
      },
      refusalIn: ({ info }) => info?.error,
      ...options,
    }),
  /** The pictures count from 1; each is a JPEG in Base64. */
  addPicture: (
    { id, number, picture }: { id: Id; number: number; picture: string },
    options?: RequestOptions,
  ) =>
    post<{ info?: object }>("/fillings/addpictures", {
      session: true,
      body: { id, [`picture${number}`]: picture },
      ...options,
    }),
  completeAdd: ({ id, text }: { id: Id; text: string }, options?: RequestOptions) =>
    post<{ info?: Left }>("/fillings/completewithpictures", {
      session: true,
      body: { id, text },
      changes: "again",
      ...options,
    }),
};
