import { timeZone } from "@/common/districts";

// The tests write times as residents read them. The pages have a zone of their own: see playwright.config.ts.
process.env.TZ = timeZone;

/** Whenever the tests run, it is a Tuesday in March, from noon on, for the city and for the browsers. */
export const shift = Date.parse("2026-03-10T12:00") - Date.now();

/** Sets the clock of this process or, run in a page, that of the page. */
export function shiftClock(by: number) {
  const real = Date.now;
  const now = () => real() + by;
  globalThis.Date = new Proxy(Date, {
    construct: (own, given, type) => Reflect.construct(own, given.length ? given : [now()], type),
    get: (own, name) => (name === "now" ? now : Reflect.get(own, name)),
  });
}

shiftClock(shift);
