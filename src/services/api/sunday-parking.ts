import { address, type Id } from "./address";
import { requests, type WhenFocused } from "./client";

/** The number plates that park for free on Sundays. */
export const sundaySubscr = {
  countries: (whenFocused: WhenFocused) =>
    requests.get(whenFocused, "/parking-zones/vehicle-countries?force_key=1"),
  platesInfo: (whenFocused: WhenFocused, personId: Id) =>
    requests.get(
      whenFocused,
      address("/parking-zones/get-vehicle-plates/info", { person_id: personId, force_key: 1 }),
    ),
  plates: (whenFocused: WhenFocused, personId: Id) =>
    requests.get(
      whenFocused,
      address("/parking-zones/get-vehicle-plates", { person_id: personId, force_key: 1 }),
    ),
  submitPlate: (
    whenFocused: WhenFocused,
    personId: Id,
    plateNumber: string,
    countryCode: string,
    startDate: string | null = null,
    endDate: string | null = null,
  ) =>
    requests.post(whenFocused, "/parking-zones/save-vehicle-plates", {
      force_key: 1,
      person_id: personId,
      plate_number: plateNumber,
      country_code: countryCode,
      start_date: startDate,
      end_date: endDate,
    }),
};
