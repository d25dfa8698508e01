/*
 * Shows Android's own dialogs and turns their answers into the texts that the interface uses. A
 * text is read as a moment in UTC, the dialog works in UTC, and a slice of the ISO string comes
 * back, so the phone's time zone can't shift the hour or the day.
 */
import { DateTimePickerAndroid } from "@react-native-community/datetimepicker";
import type { DatePicker } from "./types";

export type { DateRange } from "./types";

type Request = Omit<Parameters<typeof DateTimePickerAndroid.open>[0], "timeZoneName">;

/** The phone's dialog takes and gives `Date`s; they are written and read in UTC. */
const ask = (request: Request) =>
  new Promise<string | undefined>((done) =>
    DateTimePickerAndroid.open({
      ...request,
      timeZoneName: "UTC",
      onValueChange: (_event, moment) => done(moment.toISOString()),
      // A dismissal and an error both give undefined, so callers treat a failed dialog like a
      // cancelled one.
      onDismiss: () => done(undefined),
      onError: () => done(undefined),
    }),
  );

const midnight = (day: string) => new Date(`${day}T00:00:00Z`);

export const datePicker: DatePicker = {
  async pickTime(start) {
    // The date doesn't matter, since only the time is cut out of the answer:
    // 2010-01-01T09:05:00.000Z gives 09:05.
    const value = new Date(`2010-01-01T${start}:00Z`);
    return (await ask({ value, mode: "time", display: "clock", is24Hour: true }))?.slice(11, 16);
  },
  async pickDay(start, { earliest, latest } = {}) {
    const picked = await ask({
      value: midnight(start),
      mode: "date",
      display: "calendar",
      minimumDate: earliest ? midnight(earliest) : undefined,
      maximumDate: latest ? midnight(latest) : undefined,
    });
    return picked?.slice(0, 10);
  },
};
