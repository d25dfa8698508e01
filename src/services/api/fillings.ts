import { address, flag, given, type Id, set } from "./address";
import { requests, type WhenFocused, whileSignedIn } from "./client";

/** Residents' reports of faults and damage. One is sent in three steps: the place, its pictures, the description. */
export const fillings = {
  getList: (
    whenFocused: WhenFocused,
    my: boolean,
    map: boolean | undefined,
    category: Id | false,
    dateFrom: string | false = false,
    dateTo: string | false = false,
    query: string | false = false,
    district: Id | false = false,
    page: number | false = false,
    filterType: Id | false = false,
    filterOrder: Id | false = false,
  ) =>
    requests.get(
      whenFocused,
      address("/fillings/list", {
        my: flag(my),
        force_key: whileSignedIn(),
        category,
        map: set(map),
        page: page === false ? undefined : page,
        filterType: given(filterType),
        filterOrder: given(filterOrder),
        date_from: given(dateFrom),
        date_to: given(dateTo),
        query: given(query),
        district: given(district),
      }),
    ),
  get: (whenFocused: WhenFocused, id: Id) =>
    requests.get(whenFocused, address("/fillings/get", { id, force_key: whileSignedIn() })),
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
