import { expect, test } from "vitest";
import { translateDefault } from "@/i18n";
import { categoriesOf, dateOf, firstDayOf, hoursOf, locationOf, timeOf } from "./event";

const t = translateDefault.in("events");

test("date and hours are those on the city's clocks, wherever the phone is", () => {
  const late = { id: 1, event_start_date: Date.UTC(2024, 4, 12, 23, 30) / 1000 };
  expect(dateOf(late, t)).toBe("12 Maja 2024 - Niedziela");
  expect(hoursOf({ ...late, event_end_date: late.event_start_date + 3600 })).toBe("23:30 - 00:30");
  expect(dateOf({ id: 1 }, t)).toBe("");
});

test("what lasts for days is not over on its first one", () => {
  const begins = Date.UTC(2024, 4, 12, 10) / 1000;
  const exhibition = { id: 1, event_start_date: begins, event_end_date: begins + 10 * 86_400 };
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
  expect(timeOf({ id: 1, date_label }, t)).toBe(time);
  expect(firstDayOf({ id: 1, date_label })).toBe(day);
});

test("categories are in the app's language, unknown ones as the city sends them", () => {
  const event = { id: 1, categories_labels: "Inne" };
  expect(categoriesOf({ ...event, categories: ["8452", 8451] }, t)).toBe(
    "Przedsiębiorczość, Dostępne online",
  );
  expect(categoriesOf({ ...event, categories: [5] }, t)).toBe("Inne");
});

test("0 is no place", () => {
  expect(locationOf({ id: 1, lat: "54.6", lng: "17.01" })).toEqual({ latitude: 54.6, longitude: 17.01 });
  for (const lat of [0, "0", "", null, undefined])
    expect(locationOf({ id: 1, lat, lng: 17 })).toBeUndefined();
});
