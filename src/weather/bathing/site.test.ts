import { DateTime } from "luxon";
import { expect, test } from "vitest";
import { settings } from "@/common";
import { sites } from "../../../city/bathing";
import { type BathingSite, bathingSite, classIn, isClosed, signFor, sitesIn } from "./site";

const sent = sites()[98];
const site = { ...bathingSite(sent, []), id: "98" } as BathingSite;

test("sites are in the order of their numbers, and incomplete ones are left out", () => {
  const pools = {
    12: sent,
    3: { ...sent, wind_speed: 0, air_temperature: "0" },
    40: { ...sent, water_temperature: "" },
    41: { ...sent, rank: undefined },
    42: { ...sent, classification: undefined },
    43: null,
  };
  expect(sitesIn({ pools }, [])?.map(({ id }) => id)).toEqual(["3", "12"]);
});

test.each([
  ["2024-06-01T10:00", false],
  ["2024-05-31T12:00", true],
  ["2024-07-10T09:59", true],
  ["2024-07-10T18:00", false],
  ["2024-07-10T18:01", true],
  ["2024-08-31T17:30", false],
  ["2024-09-01T12:00", true],
])("at %s it is closed: %s", (time, closed) => {
  const summer = { ...site, opening_hours: "10:00 - 18:00", season: "01/06/2024 - 31/08/2024" };
  expect(isClosed(summer, DateTime.fromISO(time))).toBe(closed);
  expect(isClosed({ ...site, opening_hours: "", season: "cały rok" }, DateTime.fromISO(time))).toBe(false);
});

test("addresses of pictures lead to the app's own pictures", () => {
  expect(["a/4.PNG", "a/11.png", "a/5.png"].map(classIn)).toEqual(["4", "1", undefined]);
  const signs = ["2.jpg", "20.jpg", "21.jpg", "25.jpg", "x.jpg"].map((file) => settings.bathingSigns + file);
  expect([...signs, "https://elsewhere.example/7.jpg"].map(signFor)).toEqual([2, 20, 10, 1, 1, 1]);
});
