import type { RequestOptions } from "../http";
import { address, flag, given, type Id } from "./address";
import { requests, type WhenFocused, whileSignedIn } from "./client";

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

/** Residents' reports of faults and damage. One is sent in three steps: the place, its pictures, the description. */
export const fillings = {
  /** A page of them, or for the map all. */
  getList: (wanted: ReportConditions & ({ page: number } | { map: true }), options?: RequestOptions) => {
    const { my, category = "", dateFrom, dateTo, query, district, filterType, filterOrder } = wanted;
    return requests.get(
      false,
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
    requests.get(false, address("/fillings/get", { id, force_key: whileSignedIn() }), options),
  delete: (whenFocused: WhenFocused, id: Id) =>
    requests.get(whenFocused, address("/fillings/delete", { force_key: 1, id })),
  getSubcategories: (whenFocused: WhenFocused) => requests.get(whenFocused, "/fillings/subcategories"),
  getLeftToSubmit: (whenFocused: WhenFocused) =>
    requests.get(whenFocused, "/fillings/left_to_submit?force_key=1"),

  preAdd: (whenFocused: WhenFocused, categoryId: Id, typeId: Id, lat: number, lng: number, address: string) =>
    requests.post(whenFocused, "/fillings/dopreadd", {
      force_key: 1,
      category_id: categoryId,
      rodzaj_id: typeId,
      lng,
      lat,
      address,
    }),
  /** The pictures count from 1; each is a JPEG in Base64. */
  addPicture: (whenFocused: WhenFocused, id: Id, number: number, picture: string) =>
    requests.post(whenFocused, "/fillings/addpictures", { id, force_key: 1, [`picture${number}`]: picture }),
  completeAdd: (whenFocused: WhenFocused, id: Id, text: string) =>
    requests.post(whenFocused, "/fillings/completewithpictures", { id, text, force_key: 1 }),
};
