import type { RequestOptions } from "../http";
import { requests } from "./client";

export const weather = {
  get: (options?: RequestOptions) => requests.get("/weather/list", options),
};

/** The bathing places. */
export const pools = {
  get: (options?: RequestOptions) => requests.get("/weather/pools", options),
};
