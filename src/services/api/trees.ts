import { address, at, type Id, set } from "./address";
import { requests, type WhenFocused } from "./client";

/** Where residents want trees to be planted. Pictures are JPEGs in Base64. */
export const trees = {
  getCan: (whenFocused: WhenFocused) => requests.get(whenFocused, "/plants/can?force_key=1"),
  /** All proposals for the map, or the person's own, by pages. */
  get: (whenFocused: WhenFocused, map = 0, page = -1, limit = -1) =>
    requests.get(
      whenFocused,
      address("/plants/list", {
        force_key: 1,
        [map > 0 ? "map" : "my"]: 1,
        page: page < 0 ? undefined : page,
        limit: limit < 0 ? undefined : limit,
      }),
    ),
  getTree: (whenFocused: WhenFocused, id: Id, withSession = false) =>
    requests.get(whenFocused, address(at`/plants/${id}`, { force_key: set(withSession) })),
  voteTree: (whenFocused: WhenFocused, id: Id) =>
    requests.post(whenFocused, at`/plants/vote/${id}?force_key=1`),
  deleteTree: (whenFocused: WhenFocused, id: Id) =>
    requests.get(whenFocused, at`/plants/delete/${id}?force_key=1`),
  make: (
    whenFocused: WhenFocused,
    description: string,
    lng: number,
    lat: number,
    address: string,
    picture: string,
  ) =>
    requests.post(whenFocused, "/plants/make", {
      force_key: 1,
      description,
      lng,
      lat,
      address,
      picture1: picture,
    }),
  addPicture: (whenFocused: WhenFocused, id: Id, picture: string) =>
    requests.post(whenFocused, at`/plants/add_picture/${id}`, { force_key: 1, picture1: picture }),
};
