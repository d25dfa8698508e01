import { settings } from "@/common";
import type { RequestOptions } from "../http";
import { address, given, type Id } from "./address";
import { changes, once, requests } from "./client";

/** The environment service is a server of its own: it knows neither the session nor the server variant. */
const environment = (path: string) => settings.environmentService + path;

export const wastes = {
  /** The collection points. */
  getPszok: (options?: RequestOptions) => requests.get("/wastes/pszok", options),
  getTypes: (options?: RequestOptions) => requests.get("/wastes/types?ver=2", options),
  search: (
    { query, page, perPage }: { query: string; page?: number; perPage?: number },
    options?: RequestOptions,
  ) =>
    requests.get(address("/wastes/search", { query, page: given(page), per_page: given(perPage) }), options),
  getClothesQr: (options?: RequestOptions) => requests.get("/wastes/clothes-qr", options),
  contact: (
    { name, email, card, text }: { name: string; email: string; card: string; text: string },
    options?: RequestOptions,
  ) => requests.post("/wastes/contact", { name, email, card, text }, once(options)),

  getAreas: (options?: RequestOptions) => requests.get("/wastes/areas", options),
  getScheduleTypes: (options?: RequestOptions) =>
    requests.get("/wastes/schedule/types?adjust_types=1", options),
  getScheduleBuildingTypes: (options?: RequestOptions) =>
    requests.get("/wastes/schedule/building-types", options),
  getSchedule: (
    wanted: { areaId?: Id; buildingTypeId?: Id; street?: string; buildingNumber?: Id } = {},
    options?: RequestOptions,
  ) =>
    requests.get(
      address("/wastes/schedule", {
        adjust_types: 1,
        area_id: given(wanted.areaId),
        building_type_id: given(wanted.buildingTypeId),
        street: given(wanted.street),
        building_number: given(wanted.buildingNumber),
      }),
      options,
    ),

  /** Where the person lives, so that the schedule opens at once. */
  getArea: (options?: RequestOptions) => requests.get("/wastes/area?force_key=1", options),
  setArea: (areaId: Id, options?: RequestOptions) =>
    requests.post("/wastes/area", { force_key: 1, area_id: areaId }, changes(options)),
  getBuildingType: (options?: RequestOptions) => requests.get("/wastes/building-type?force_key=1", options),
  setBuildingType: (buildingTypeId: Id, options?: RequestOptions) =>
    requests.post(
      "/wastes/building-type",
      { force_key: 1, building_type_id: buildingTypeId },
      changes(options),
    ),

  /** Messages before a pickup. */
  getSubscriptionType: (
    { scheduleAreaId, buildingTypeId }: { scheduleAreaId: Id; buildingTypeId: Id },
    options?: RequestOptions,
  ) =>
    requests.get(
      address("/wastes/subscription-type", {
        schedule_area_id: scheduleAreaId,
        building_type_id: buildingTypeId,
      }),
      options,
    ),
  getSubscriptionStreets: (streetName: string, options?: RequestOptions) =>
    requests.get(address("/wastes/subscribers/streets", { street_name: streetName }), options),
  getSubscriptionBuildingTypes: (options?: RequestOptions) =>
    requests.get("/wastes/subscribers/building-types", options),
  getSubscriptionScheduleTypes: (options?: RequestOptions) =>
    requests.get("/wastes/subscribers/schedule-types", options),
  checkSubscriptionAddress: (
    place: { scheduleAreaId: Id; buildingTypeId: Id; street: string; buildingNumber: Id },
    options?: RequestOptions,
  ) =>
    requests.get(
      address("/wastes/subscription-address", {
        schedule_area_id: place.scheduleAreaId,
        building_type_id: place.buildingTypeId,
        street: place.street,
        building_number: place.buildingNumber,
      }),
      options,
    ),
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
    requests.post(
      "/wastes/subscribers/subscribe-by-address",
      {
        street: subscriber.street,
        building_number: subscriber.buildingNumber,
        building_type_id: subscriber.buildingTypeId,
        schedule_type_id: subscriber.scheduleTypeIds,
        email: subscriber.email,
        phone: subscriber.phone,
      },
      // What it objects to comes by field, as if all were well.
      once({
        refusalIn: ({ message, subscribers, ...fields }) => !message && !subscribers?.length && fields,
        ...options,
      }),
    ),
  unsubscribe: ({ email, phone }: { email: string; phone: string }, options?: RequestOptions) =>
    requests.post("/wastes/subscribers/unsubscribe", { email, phone }, changes(options)),

  /** Pickups of bulky waste and ash, at the environment service. */
  getSrodowiskoTypes: (options?: RequestOptions) =>
    requests.getPure(environment("dict/public/issue/types"), options),
  getSrodowiskoBigWasteTypes: (options?: RequestOptions) =>
    requests.getPure(environment("dict/big-waste-types"), options),
  getSrodowiskoStreets: (streetName: string, options?: RequestOptions) =>
    requests.getPure(environment(address("addresses/search-street", { streetName })), options),
  getSrodowiskoStatus: (publicId: string, options?: RequestOptions) =>
    requests.postPure(environment("public/issues/check"), { public_id: publicId }, options),
  submitSrodowiskoBigWaste: (request: object, options?: RequestOptions) =>
    requests.postPure(environment("public/issues"), request, { ...once(options), bypassData: true }),
  submitSrodowiskoFiles: (form: FormData, options?: RequestOptions) =>
    requests.postPure(environment("files"), form, {
      ...options,
      headers: { "Content-Type": "multipart/form-data" },
      bypassData: true,
    }),
};
