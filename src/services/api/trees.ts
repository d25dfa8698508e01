import type { RequestOptions } from "../http";
import { at, type Id } from "./address";
import { get, post, refusalInInfo } from "./client";

/** Residents' proposals for new trees. Pictures are JPEGs in Base64. */
export const trees = {
  getCan: (options?: RequestOptions) => get("/plants/can", { session: true, ...options }),
  /** All proposals for the map, or the user's own by pages. */
  get: (
    { map, page, limit }: { map?: boolean; page?: number; limit?: number } = {},
    options?: RequestOptions,
  ) => get("/plants/list", { session: true, query: { [map ? "map" : "my"]: 1, page, limit }, ...options }),
  getTree: ({ id, withSession }: { id: Id; withSession?: boolean }, options?: RequestOptions) =>
    get(at`/plants/${id}`, { session: withSession, ...options }),
  voteTree: (id: Id, options?: RequestOptions) =>
    post(at`/plants/vote/${id}`, { session: true, changes: "once", ...options }),
  deleteTree: (id: Id, options?: RequestOptions) =>
    get(at`/plants/delete/${id}`, { session: true, changes: "again", ...options }),
  make: (
    tree: { description: string; lat: number; lng: number; address: string; picture?: string },
    options?: RequestOptions,
  ) =>
    post("/plants/make", {
      session: true,
      body: {
        description: tree.description,
        lng: tree.lng,
        lat: tree.lat,
        address: tree.address,
        picture1: tree.picture,
      },
      changes: "once",
      refusalIn: refusalInInfo,
      ...options,
    }),
  addPicture: ({ id, picture }: { id: Id; picture: string }, options?: RequestOptions) =>
    post(at`/plants/add_picture/${id}`, {
      session: true,
      body: { picture1: picture },
      changes: "once",
      refusalIn: refusalInInfo,
      ...options,
    }),
};
