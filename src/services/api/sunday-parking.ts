import type { RefusalIn, RequestOptions } from "../http";
import type { Id } from "./address";
import { get, post } from "./client";

/** These servers refuse with a status of success, as a text or a list of reasons. */
const refusing: RefusalIn = ({ data, message }) =>
  !data && (typeof message === "string" ? message : message?.content);

/** The number plates that park for free on Sundays. */
export const sundaySubscr = {
  countries: (options?: RequestOptions) =>
    get("/parking-zones/vehicle-countries", { session: true, refusalIn: refusing, ...options }),
  platesInfo: (personId: Id, options?: RequestOptions) =>
    get("/parking-zones/get-vehicle-plates/info", {
      session: true,
      query: { person_id: personId },
      refusalIn: refusing,
      ...options,
    }),
  plates: (personId: Id, options?: RequestOptions) =>
    get("/parking-zones/get-vehicle-plates", {
      session: true,
      query: { person_id: personId },
      refusalIn: refusing,
      ...options,
    }),
  submitPlate: (
    plate: {
      personId: Id;
      plateNumber: string;
      countryCode: string;
      startDate?: string;
      endDate?: string;
    },
    options?: RequestOptions,
  ) =>
    post("/parking-zones/save-vehicle-plates", {
      session: true,
      body: {
        person_id: plate.personId,
        plate_number: plate.plateNumber,
        country_code: plate.countryCode,
        start_date: plate.startDate ?? null,
        end_date: plate.endDate ?? null,
      },
      changes: "once",
      refusalIn: refusing,
      ...options,
    }),
};
