import { Common } from "@/common";
import { address, given, type Id } from "./address";
import { requests, type WhenFocused } from "./client";

type Maybe = Id | false | undefined;

/** The environment service is a server of its own: it knows neither the session nor the server variant. */
const environment = (path: string) => Common.srodowiskoUrl + path;

export const wastes = {
  /** The collection points. */
  getPszok: (whenFocused: WhenFocused) => requests.get(whenFocused, "/wastes/pszok"),
  getTypes: (whenFocused: WhenFocused) => requests.get(whenFocused, "/wastes/types?ver=2"),
  search: (whenFocused: WhenFocused, query: string, page: Maybe = false, perPage: Maybe = false) =>
    requests.get(
      whenFocused,
      address("/wastes/search", { query, page: given(page), per_page: given(perPage) }),
    ),
  getClothesQr: (whenFocused: WhenFocused) => requests.get(whenFocused, "/wastes/clothes-qr"),
  contact: (whenFocused: WhenFocused, name: string, email: string, card: string, text: string) =>
    requests.post(whenFocused, "/wastes/contact", { name, email, card, text }),

  getAreas: (whenFocused: WhenFocused) => requests.get(whenFocused, "/wastes/areas"),
  getScheduleTypes: (whenFocused: WhenFocused) =>
    requests.get(whenFocused, "/wastes/schedule/types?adjust_types=1"),
  getScheduleBuildingTypes: (whenFocused: WhenFocused) =>
    requests.get(whenFocused, "/wastes/schedule/building-types"),
  getSchedule: (
    whenFocused: WhenFocused,
    areaId: Maybe = false,
    buildingTypeId?: Maybe,
    street?: string | false,
    buildingNumber?: Maybe,
  ) =>
    requests.get(
      whenFocused,
      address("/wastes/schedule", {
        adjust_types: 1,
        area_id: given(areaId),
        building_type_id: given(buildingTypeId),
        street: given(street),
        building_number: given(buildingNumber),
      }),
    ),

  /** Where the person lives, so that the schedule opens at once. */
  getArea: (whenFocused: WhenFocused) => requests.get(whenFocused, "/wastes/area?force_key=1"),
  setArea: (whenFocused: WhenFocused, areaId: Id) =>
    requests.post(whenFocused, "/wastes/area", { force_key: 1, area_id: areaId }),
  getBuildingType: (whenFocused: WhenFocused) =>
    requests.get(whenFocused, "/wastes/building-type?force_key=1"),
  setBuildingType: (whenFocused: WhenFocused, buildingTypeId: Id) =>
    requests.post(whenFocused, "/wastes/building-type", { force_key: 1, building_type_id: buildingTypeId }),

  /** Messages before a pickup. */
  getSubscriptionType: (whenFocused: WhenFocused, scheduleAreaId: Id, buildingTypeId: Id) =>
    requests.get(
      whenFocused,
      address("/wastes/subscription-type", {
        schedule_area_id: scheduleAreaId,
        building_type_id: buildingTypeId,
      }),
    ),
  getSubscriptionStreets: (whenFocused: WhenFocused, streetName: string) =>
    requests.get(whenFocused, address("/wastes/subscribers/streets", { street_name: streetName })),
  getSubscriptionBuildingTypes: (whenFocused: WhenFocused) =>
    requests.get(whenFocused, "/wastes/subscribers/building-types"),
  getSubscriptionScheduleTypes: (whenFocused: WhenFocused) =>
    requests.get(whenFocused, "/wastes/subscribers/schedule-types"),
  checkSubscriptionAddress: (
    whenFocused: WhenFocused,
    scheduleAreaId: Id,
    buildingTypeId: Id,
    street: string,
    buildingNumber: Id,
  ) =>
    requests.get(
      whenFocused,
      address("/wastes/subscription-address", {
        schedule_area_id: scheduleAreaId,
        building_type_id: buildingTypeId,
        street,
        building_number: buildingNumber,
      }),
    ),
  subscribeByAddress: (
    whenFocused: WhenFocused,
    street: string,
    buildingNumber: Id,
    buildingTypeId: Id,
    scheduleTypeId: Id,
    email: string,
    phone: string,
  ) =>
    requests.post(whenFocused, "/wastes/subscribers/subscribe-by-address", {
      street,
      building_number: buildingNumber,
      building_type_id: buildingTypeId,
      schedule_type_id: scheduleTypeId,
      email,
      phone,
    }),
  unsubscribe: (whenFocused: WhenFocused, email: string, phone: string) =>
    requests.post(whenFocused, "/wastes/subscribers/unsubscribe", { email, phone }),

  /** Pickups of bulky waste and ash, at the environment service. */
  getSrodowiskoTypes: (whenFocused: WhenFocused) =>
    requests.getPure(whenFocused, environment("dict/public/issue/types")),
  getSrodowiskoBigWasteTypes: (whenFocused: WhenFocused) =>
    requests.getPure(whenFocused, environment("dict/big-waste-types")),
  getSrodowiskoStreets: (whenFocused: WhenFocused, streetName: string) =>
    requests.getPure(whenFocused, environment(address("addresses/search-street", { streetName }))),
  getSrodowiskoStatus: (whenFocused: WhenFocused, publicId: string) =>
    requests.postPure(whenFocused, environment("public/issues/check"), { public_id: publicId }),
  submitSrodowiskoBigWaste: (whenFocused: WhenFocused, request: object) =>
    requests.postPure(whenFocused, environment("public/issues"), request, { bypassData: true }),
  submitSrodowiskoFiles: (whenFocused: WhenFocused, form: FormData) =>
    requests.postPure(whenFocused, environment("files"), form, {
      headers: { "Content-Type": "multipart/form-data" },
      bypassData: true,
    }),
};
