import type { RequestOptions } from "../http";
import { address, flag, given, type Id } from "./address";
import { changes, requests, whileSignedIn } from "./client";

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
    return requests.get(
      address("/fillings/list", {
        my: flag(my),
        force_key: whileSignedIn(),
        category,
        ...("map" in wanted ? { map: 1 } : { page: wanted.page }),
        filterType: given(filterType),
        filterOrder: given(filterOrder),
        date_from: given(dateFrom),
        date_to: given(dateTo),
        query: given(query),
        district: given(district),
      }),
      options,
    );
  },
  get: (id: Id, options?: RequestOptions) =>
    requests.get(address("/fillings/get", { id, force_key: whileSignedIn() }), options),
  delete: (id: Id, options?: RequestOptions) =>
    requests.get<{ success?: number }>(address("/fillings/delete", { force_key: 1, id }), changes(options)),
  getSubcategories: (options?: RequestOptions) =>
    requests.get<FillingSubcategory[]>("/fillings/subcategories", options),
  getLeftToSubmit: (options?: RequestOptions) =>
    requests.get<Left>("/fillings/left_to_submit?force_key=1", options),

  preAdd: (
    report: { categoryId: Id; typeId: Id; lat: number; lng: number; address: string },
    options?: RequestOptions,
  ) =>
    requests.post<{ info?: { id?: Id } }>(
      "/fillings/dopreadd",
      {
        force_key: 1,
        category_id: report.categoryId,
        rodzaj_id: report.typeId,
        lng: report.lng,
        lat: report.lat,
        address: report.address,
      },
      { refusalIn: ({ info }) => info?.error, ...options },
    ),
  /** The pictures count from 1; each is a JPEG in Base64. */
  addPicture: (
    { id, number, picture }: { id: Id; number: number; picture: string },
    options?: RequestOptions,
  ) =>
    requests.post<{ info?: object }>(
      "/fillings/addpictures",
      { id, force_key: 1, [`picture${number}`]: picture },
      options,
    ),
  completeAdd: ({ id, text }: { id: Id; text: string }, options?: RequestOptions) =>
    requests.post<{ info?: Left }>(
      "/fillings/completewithpictures",
      { id, text, force_key: 1 },
      changes(options),
    ),
};
