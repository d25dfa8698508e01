import type { RequestOptions } from "../http";
import { address, at, type Id, set } from "./address";
import { changes, once, requests } from "./client";

/** What the city objects to. */
const named = ({ info }: { info?: { error?: string } }) => info?.error;

/** Where residents want trees to be planted. Pictures are JPEGs in Base64. */
export const trees = {
  getCan: (options?: RequestOptions) => requests.get("/plants/can?force_key=1", options),
  /** All proposals for the map, or the person's own, by pages. */
  get: (
    { map, page, limit }: { map?: boolean; page?: number; limit?: number } = {},
    options?: RequestOptions,
  ) => requests.get(address("/plants/list", { force_key: 1, [map ? "map" : "my"]: 1, page, limit }), options),
  getTree: ({ id, withSession }: { id: Id; withSession?: boolean }, options?: RequestOptions) =>
    requests.get(address(at`/plants/${id}`, { force_key: set(withSession) }), options),
  voteTree: (id: Id, options?: RequestOptions) =>
    requests.post(at`/plants/vote/${id}?force_key=1`, {}, once(options)),
  deleteTree: (id: Id, options?: RequestOptions) =>
    requests.get(at`/plants/delete/${id}?force_key=1`, changes(options)),
  make: (
    tree: { description: string; lat: number; lng: number; address: string; picture?: string },
    options?: RequestOptions,
  ) =>
    requests.post(
      "/plants/make",
      {
        force_key: 1,
        description: tree.description,
        lng: tree.lng,
        lat: tree.lat,
        address: tree.address,
        picture1: tree.picture,
      },
      once({ refusalIn: named, ...options }),
    ),
  addPicture: ({ id, picture }: { id: Id; picture: string }, options?: RequestOptions) =>
    requests.post(
      at`/plants/add_picture/${id}`,
      { force_key: 1, picture1: picture },
      once({ refusalIn: named, ...options }),
    ),
};
