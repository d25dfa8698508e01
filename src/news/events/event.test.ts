import { expect, test } from "vitest";
import { translateDefault } from "@/i18n";
import { categoriesOf, dateOf, type Event, event, firstDayOf, hoursOf, locationOf, timeOf } from "./event";

const eventOf = (sent: object) => event({ id: 1, ...sent }, []) as Event;

const t = translateDefault.in("events");

test("date and hours are those on the city's clocks, wherever the phone is", () => {
  const begins = Date.UTC(2024, 4, 12, 23, 30) / 1000;
  const late = eventOf({ event_start_date: String(begins) });
  expect(dateOf(late, t)).toBe("12 Maja 2024 - Niedziela");
  expect(hoursOf({ ...late, event_end_date: begins + 3600 })).toBe("23:30 - 00:30");
  expect(dateOf(eventOf({}), t)).toBe("");
});

test("what lasts for days is not over on its first one", () => {
  const begins = Date.UTC(2024, 4, 12, 10) / 1000;
  const exhibition = eventOf({ event_start_date: begins, event_end_date: begins + 10 * 86_400 });
  expect(dateOf(exhibition, t)).toBe("12 Maja 2024 - Niedziela –\n22 Maja 2024 - Środa");
  expect(hoursOf(exhibition)).toBe("10:00");
});

test.each([
  ["12.05.2024 19:00", "19:00", "2024-05-12"],
  ["12.05.2024 19:00 - 14.05.2024 21:00", "19:00 - 21:00", "2024-05-12"],
  ["12.05.2024 10:00 - 14.05.2024 10:00", "10:00", "2024-05-12"],
  ["12.05.2024 archiwalne", "archiwalne", "2024-05-12"],
  ["00.13.2024 19:00", "19:00", undefined],
  ["", "", undefined],
])("the label %s reads %s", (date_label, time, day) => {
  expect(timeOf(eventOf({ date_label }), t)).toBe(time);
  expect(firstDayOf(eventOf({ date_label }))).toBe(day);
});

test("categories are in the app's language, unknown ones as the city sends them", () => {
  const namesOf = (categories: unknown) =>
    categoriesOf(eventOf({ categories, categories_labels: "Inne" }), t);
  expect(namesOf(["8452", 8451])).toBe("Przedsiębiorczość, Dostępne online");
  expect(namesOf([5])).toBe("Inne");
});

test("0 is no place", () => {
  expect(locationOf(eventOf({ lat: "54.6", lng: "17.01" }))).toEqual({ latitude: 54.6, longitude: 17.01 });
  for (const lat of [0, "0", "", null, undefined])
    expect(locationOf(eventOf({ lat, lng: 17 }))).toBeUndefined();
});
