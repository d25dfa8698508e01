import { byKey, filled, flag, from, number, type Read, record, text } from "@/services/replies";

/** An office of the city hall. */
const point = record({ name: text }, { address: text });

export const queue = record({ title: text }, { description: text });

export const matter = record(
  { title: text },
  {
    /** HTML, under the Polish names of its parts. */
    description: record({}, { "Niezbędne dokumenty": text, Opłaty: text }),
    /** The page that describes the procedure. */
    case_url: text,
    /** Where the matter can be settled on the web. */
    cu_url: text,
  },
);

type WithId<Entry> = Entry & { id: string };
export interface Point extends WithId<Read<typeof point>> {}
export interface Queue extends WithId<Read<typeof queue>> {}
export interface Matter extends WithId<Read<typeof matter>> {}

export const visitDay = record(
  {
    /** As DD.MM.YYYY. */
    day: filled,
  },
  { time_table: byKey(record({}, { is_available: flag, is_disabled: flag })) },
);
export interface VisitDay extends Read<typeof visitDay> {}

export const bookedVisit = record(
  {},
  { status: number, address: text, position: text, service: text, date: text, time: text, number: text },
);
export interface BookedVisit extends Read<typeof bookedVisit> {}

/** Entries come by id. An empty list counts as no answer, since there is always something to choose from. */
function listed<Entry extends object>(byId: Record<string, Entry>, status = 0) {
  const entries = Object.entries(byId).map(([id, entry]): WithId<Entry> => ({ ...entry, id }));
  return entries.length > 0 && status === 0 ? entries : undefined;
}

export const readPoints = from(record({ points: byKey(point) }, { status: number }), ({ points, status }) =>
  listed(points, status),
);
export const readQueues = from(
  record({ categories: byKey(queue) }, { status: number }),
  ({ categories, status }) => listed(categories, status),
);
export const readMatters = from(
  record({ categories: byKey(matter) }, { status: number }),
  ({ categories, status }) => listed(categories, status),
);
export const readDays = from(record({ days: byKey(visitDay) }, { status: number }), ({ days, status }) =>
  status ? undefined : Object.values(days),
);
