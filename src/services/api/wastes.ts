import { settings } from "@/common";
import { type HttpRequest, httpRequest, type RefusalIn, type RequestOptions } from "../http";
import { address, type Id, ifSet } from "./address";
import { get, post } from "./client";

/** The environment service is a separate server: it gets neither the session nor the server variant. */
const environmentUrl = (path: string) => settings.environmentService + path;

/** Refusals come by field, with a status of success. */
const unsubscribable: RefusalIn = ({ message, subscribers, ...fields }, isError) =>
  !isError && !message && !subscribers?.length && fields;

export const wastes = {
  /** The collection points. */
  getPszok: (options?: RequestOptions) => get("/wastes/pszok", options),
  getTypes: (options?: RequestOptions) => get("/wastes/types", { query: { ver: 2 }, ...options }),
  search: (
    { query, page, perPage }: { query: string; page?: number; perPage?: number },
    options?: RequestOptions,
  ) => get("/wastes/search", { query: { query, page: ifSet(page), per_page: ifSet(perPage) }, ...options }),
  getClothesQr: (options?: RequestOptions) => get("/wastes/clothes-qr", options),
  contact: (
    { name, email, card, text }: { name: string; email: string; card: string; text: string },
    options?: RequestOptions,
  ) => post("/wastes/contact", { body: { name, email, card, text }, changes: "once", ...options }),

  getAreas: (options?: RequestOptions) => get("/wastes/areas", options),
  getScheduleTypes: (options?: RequestOptions) =>
    get("/wastes/schedule/types", { query: { adjust_types: 1 }, ...options }),
  getScheduleBuildingTypes: (options?: RequestOptions) => get("/wastes/schedule/building-types", options),
  getSchedule: (
    wanted: { areaId?: Id; buildingTypeId?: Id; street?: string; buildingNumber?: Id } = {},
    options?: RequestOptions,
  ) =>
    get("/wastes/schedule", {
      query: {
        adjust_types: 1,
        area_id: ifSet(wanted.areaId),
        building_type_id: ifSet(wanted.buildingTypeId),
        street: ifSet(wanted.street),
        building_number: ifSet(wanted.buildingNumber),
      },
      ...options,
    }),

  /** The user's address, so that the schedule opens at once. */
  getArea: (options?: RequestOptions) => get("/wastes/area", { session: true, ...options }),
  setArea: (areaId: Id, options?: RequestOptions) =>
    post("/wastes/area", { session: true, body: { area_id: areaId }, changes: "again", ...options }),
  getBuildingType: (options?: RequestOptions) => get("/wastes/building-type", { session: true, ...options }),
  setBuildingType: (buildingTypeId: Id, options?: RequestOptions) =>
    post("/wastes/building-type", {
      session: true,
      body: { building_type_id: buildingTypeId },
      changes: "again",
      ...options,
    }),

  /** Messages before a pickup. */
  getSubscriptionType: (
    { scheduleAreaId, buildingTypeId }: { scheduleAreaId: Id; buildingTypeId: Id },
    options?: RequestOptions,
  ) =>
    get("/wastes/subscription-type", {
      query: { schedule_area_id: scheduleAreaId, building_type_id: buildingTypeId },
      ...options,
    }),
  getSubscriptionStreets: (streetName: string, options?: RequestOptions) =>
    get("/wastes/subscribers/streets", { query: { street_name: streetName }, ...options }),
  getSubscriptionBuildingTypes: (options?: RequestOptions) =>
    get("/wastes/subscribers/building-types", options),
  getSubscriptionScheduleTypes: (options?: RequestOptions) =>
    get("/wastes/subscribers/schedule-types", options),
  checkSubscriptionAddress: (
    place: { scheduleAreaId: Id; buildingTypeId: Id; street: string; buildingNumber: Id },
    options?: RequestOptions,
  ) =>
    get("/wastes/subscription-address", {
      query: {
        schedule_area_id: place.scheduleAreaId,
        building_type_id: place.buildingTypeId,
        street: place.street,
        building_number: place.buildingNumber,
      },
      ...options,
    }),
  subscribeByAddress: (
    subscriber: {
      street: string;
      buildingNumber: Id;
      buildingTypeId: Id;
      scheduleTypeIds: readonly Id[];
      email: string;
      phone: string;
    },
    options?: RequestOptions,
  ) =>
    post("/wastes/subscribers/subscribe-by-address", {
      body: {
        street: subscriber.street,
        building_number: subscriber.buildingNumber,
        building_type_id: subscriber.buildingTypeId,
        schedule_type_id: subscriber.scheduleTypeIds,
        email: subscriber.email,
        phone: subscriber.phone,
      },
      changes: "once",
      refusalIn: unsubscribable,
      ...options,
    }),
  unsubscribe: ({ email, phone }: { email: string; phone: string }, options?: RequestOptions) =>
    post("/wastes/subscribers/unsubscribe", { body: { email, phone }, changes: "again", ...options }),

  /** Pickups of bulky waste and ash, at the environment service. */
  getSrodowiskoTypes: (options?: RequestOptions) =>
    httpRequest({ url: environmentUrl("dict/public/issue/types"), ...options }),
  getSrodowiskoBigWasteTypes: (options?: RequestOptions) =>
    httpRequest({ url: environmentUrl("dict/big-waste-types"), ...options }),
  getSrodowiskoStreets: (streetName: string, options?: RequestOptions) =>
    httpRequest({ url: environmentUrl(address("addresses/search-street", { streetName })), ...options }),
  getSrodowiskoStatus: (publicId: string, options?: RequestOptions) =>
    httpRequest({
      method: "POST",
      url: environmentUrl("public/issues/check"),
      body: { public_id: publicId },
      changes: false,
      ...options,
    }),
  submitSrodowiskoBigWaste: (request: object, options?: RequestOptions) =>
    httpRequest({
      method: "POST",
      url: environmentUrl("public/issues"),
      body: request,
      isJson: true,
      changes: "once",
      ...options,
    }),
  /** Uploads a file. It is used once a request names it. */
  submitSrodowiskoFiles: (form: FormData, options?: RequestOptions & Pick<HttpRequest, "fileSize">) =>
    httpRequest({ method: "POST", url: environmentUrl("files"), body: form, changes: false, ...options }),
};
