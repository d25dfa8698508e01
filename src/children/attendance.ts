import type { KindergartenEvent } from "@/services/api/children";

const BROUGHT = "przyprowadzenie dziecka";
const LONGEST_NAME = 22;

interface Coming {
  isBrought: boolean;
  time: string;
  /** The person who brought or fetched the child. */
  name: string;
}

/** When a child was brought and fetched on one day, and the fees in złoty. */
export interface Attendance {
  comings: Coming[];
  total: number;
  food: number;
  service: number;
}

const shortened = (name: string) => (name.length > LONGEST_NAME ? `${name.slice(0, 20)}...` : name);

/** The entry of one day in a month's list; `undefined` if the child wasn't there. */
export function attendanceOn(
  events: readonly KindergartenEvent[],
  dayOfMonth: number,
): Attendance | undefined {
  const ofDay = events.filter(({ date }) => Number(date?.slice(0, 2)) === dayOfMonth);
  if (ofDay.length === 0) return;
  const fees = ofDay
    .filter(({ event_name }) => event_name !== BROUGHT)
    .map((event) => event.fee_detailed ?? {});
  const last = (kind: string) => Number(fees.findLast((fee) => Number(fee[kind]))?.[kind] ?? 0);
  return {
    comings: ofDay.map(({ event_name, date, person_name }) => ({
      isBrought: event_name === BROUGHT,
      time: date.slice(11),
      name: shortened(person_name ?? ""),
    })),
    total: fees.flatMap((fee) => Object.values(fee)).reduce<number>((sum, fee) => sum + Number(fee), 0),
    food: last("food"),
    service: last("service"),
  };
}
