import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { readPerson } from "@/services/session";
import type { Event } from "@/services/startup-data";
import { type CardHint, cardHint } from "./card-hint";
import { beginning, upcoming } from "./posts";
import { currentWeather } from "./weather";

vi.mock("@/platform/network", () => ({ onNetworkChange: () => () => {} }));

const own = (card_state: number) => ({ card_info: { card_state } });

test.each<[what: string, person: object, hint: CardHint | undefined]>([
  ["no card", {}, "new"],
  ["a rejected application", { last_any_state_card_state: 5 }, "new"],
  ["an application on its way", { last_any_state_card_state: 2 }, { state: 2 }],
  ["a card that waits", own(3), { state: 3 }],
  ["a card", own(4), undefined],
  ["a cancelled card", own(6), undefined],
  ["a card that has run out", { ...own(4), can_renew: 1 }, "renewal"],
  [
    "a card that has run out, after a new one was asked for",
    { ...own(1), can_renew: 1, last_card_state: 1 },
    { state: 1 },
  ],
  ["another card that holds", { ...own(4), can_renew: 1, has_any_active_cards: 1 }, undefined],
  ["a renewal on its way", { ...own(4), renew_in_progress: 1, last_any_state_card_state: 1 }, { state: 1 }],
  ["a state that nobody knows", own(9), { state: 9 }],
])("the hint for %s", (_, person, hint) => {
  expect(cardHint(readPerson({ person: { firstname: "Anna", ...person } }, []))).toEqual(hint);
});

test.each([
  [272.65, 0],
  [270.65, -2],
  [275.65, 3],
  [290, 17],
])("%d K is %i °C", (temp, celsius) => {
  const slot = { dt_txt: "", main: { temp }, wind: {}, weather: [{ icon: "01d" }] };
  const weather = { by_hours_first_8: [slot, { ...slot, firstToday: 1 }], by_hours_first_day: [] };
  expect(currentWeather(weather as never)?.temperature).toBe(celsius);
  expect(currentWeather({ ...weather, by_hours_first_8: [slot] } as never)).toBeUndefined();
});

test.each([
  ["10.05.2024 19:00", "19:00"],
  ["10.05.2024 9:00 - 12.05.2024 22:00", "9:00"],
  ["10.05.2024", ""],
])("an event of %s begins at %s", (date_label, time) => {
  expect(beginning({ date_label } as Event)).toBe(time);
});

beforeEach(() => void vi.useFakeTimers({ now: new Date(2024, 4, 10, 21, 0), toFake: ["Date"] }));
afterEach(() => void vi.useRealTimers());

test("an event of today stays until midnight", () => {
  const at = (date_label: string) => ({ date_label }) as Event;
  const [yesterday, today, span] = [
    at("09.05.2024 23:00"),
    at("10.05.2024 08:00"),
    at("01.06.2024 10:00 - 03.06.2024 18:00"),
  ];
  expect(upcoming([yesterday, today, span] as Event[])).toEqual([today, span]);
});

test("an event that doesn't say its day stays", () => {
  const event = { id: 1, date_label: "" } as Event;
  expect(upcoming([event])).toEqual([event]);
});
