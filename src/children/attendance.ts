import { byKey, number, type Read, record, text } from "@/services/replies";

/** A child was brought or fetched. */
export const kindergartenEvent = record(
  {
    /** As DD.MM.YYYY HH:MM. */
    date: text,
  },
  {
    event_name: text,
    person_name: text,
    /** In złoty, by kind of payment. */
    fee_detailed: byKey(number),
  },
);
export interface KindergartenEvent extends Read<typeof kindergartenEvent> {}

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
  const ofDay = events.filter(({ date }) => Number(date.slice(0, 2)) === dayOfMonth);
  if (ofDay.length === 0) return;
  const fees = ofDay
    .filter(({ event_name }) => event_name !== BROUGHT)
    .map(({ fee_detailed }) => fee_detailed);
  const last = (kind: string) => fees.findLast((fee) => fee[kind])?.[kind] ?? 0;
  return {
    comings: ofDay.map(({ event_name, date, person_name = "" }) => ({
      isBrought: event_name === BROUGHT,
      time: date.slice(11),
      name: shortened(person_name),
    })),
    total: fees.flatMap(Object.values<number>).reduce((sum, fee) => sum + fee, 0),
    food: last("food"),
    service: last("service"),
  };
}
