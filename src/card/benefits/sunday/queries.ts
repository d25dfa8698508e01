import { useTaxStatus } from "@/card/holders";
import type { AlertKey } from "@/i18n";
import { answers, fetchAnswer } from "@/services/answers";
import { api } from "@/services/api";
import type { RequestOptions } from "@/services/http";
import { from, list } from "@/services/replies";
import type { PersonRecord } from "@/services/session";
import type { Id } from "@/services/values";
import { together } from "@/ui/answer/together";
import { useAnswer } from "@/ui/answer/use-answer";
import { country, plate, platesInfo, type VehiclePlate, type VehiclePlatesInfo } from "./parking";

const shared = {
  isPersonal: true,
  tellsWhy: true,
  alerts: ["CARDS_SUNDAY_NO_DATA", "CARDS_SUNDAY_NO_DATA"] satisfies [AlertKey, AlertKey],
};

const PLATES = ["sunday", "plates"];
const INFO = ["sunday", "info"];

const platesOf = (personId: Id) => ({
  ...shared,
  queryKey: PLATES,
  ask: (options: RequestOptions) => api.sundaySubscr.plates(personId, options),
  read: from({ data: list(plate) }, ({ data }) => data),
});

/** The plates as they are now, or `undefined` if the city doesn't answer. */
export const latestPlates = (personId: Id) => fetchAnswer(platesOf(personId)).catch(() => undefined);

/** When a new plate would be valid, as the city said last. That changes every day. */
export const latestInfo = (taxStatus: string | undefined) =>
  answers.getQueryData<VehiclePlatesInfo>([...INFO, taxStatus]);

/** Shows a plate that the city has just accepted, before it sends the list anew. */
export function showPlate(plate: Omit<VehiclePlate, "is_active">) {
  answers.setQueryData<VehiclePlate[]>(PLATES, (plates = []) => [
    { ...plate, is_active: true },
    ...plates.map((earlier) => ({ ...earlier, is_active: false })),
  ]);
  answers.setQueriesData<VehiclePlatesInfo>(
    { queryKey: INFO },
    (info) => info && { ...info, can_add_plate: false },
  );
}

/** The parking record with the tax status that it depends on; there once both have come. */
export function useParking({ person_id = "", card_info }: PersonRecord) {
  const countries = useAnswer({
    ...shared,
    queryKey: ["sunday", "countries"],
    staleTime: 60 * 60_000,
    ask: (options) => api.sundaySubscr.countries(options),
    read: from({ data: list(country) }, ({ data }) =>
      data.some(({ plate_code }) => plate_code) ? data : undefined,
    ),
  });
  const tax = useTaxStatus(person_id, card_info?.id);
  const info = useAnswer({
    ...shared,
    // Whether a plate can be added depends on the tax status, so an answer for another status is of no use.
    queryKey: [...INFO, tax.data?.status],
    isPaused: !tax.data,
    ask: (options) => api.sundaySubscr.platesInfo(person_id, options),
    read: from({ data: platesInfo }, ({ data }) => data),
  });
  const plates = useAnswer(platesOf(person_id));
  const { data, ...answer } = together(countries, info, plates, tax);
  if (!data) return answer;
  return { ...answer, data: { countries: data[0], info: data[1], plates: data[2], tax: data[3] } };
}
