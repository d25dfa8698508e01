import type { RequestOptions } from "../http";
import { get } from "./client";

export const weather = {
  get: (options?: RequestOptions) => get("/weather/list", options),
};

/** The bathing places. */
export const pools = {
  get: (options?: RequestOptions) => get("/weather/pools", options),
};
