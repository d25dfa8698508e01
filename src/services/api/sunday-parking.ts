import type { RequestOptions } from "../http";
import { address, type Id } from "./address";
import { once, requests } from "./client";

/** These servers refuse as if all were well, with a text or with reasons. */
const refusing = (options?: RequestOptions): RequestOptions => ({
  refusalIn: ({ data, message }) => !data && (typeof message === "string" ? message : message?.content),
  ...options,
});

/** The number plates that park for free on Sundays. */
export const sundaySubscr = {
  countries: (options?: RequestOptions) =>
    requests.get("/parking-zones/vehicle-countries?force_key=1", refusing(options)),
  platesInfo: (personId: Id, options?: RequestOptions) =>
    requests.get(
      address("/parking-zones/get-vehicle-plates/info", { person_id: personId, force_key: 1 }),
      refusing(options),
    ),
  plates: (personId: Id, options?: RequestOptions) =>
    requests.get(
      address("/parking-zones/get-vehicle-plates", { person_id: personId, force_key: 1 }),
      refusing(options),
    ),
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
    requests.post(
      "/parking-zones/save-vehicle-plates",
      {
        force_key: 1,
        person_id: plate.personId,
        plate_number: plate.plateNumber,
        country_code: plate.countryCode,
        start_date: plate.startDate ?? null,
        end_date: plate.endDate ?? null,
      },
      once(refusing(options)),
    ),
};
