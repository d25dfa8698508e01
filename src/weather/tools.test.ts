import { pictures } from "@assets/pictures";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { secureStorage } from "@/platform/storage";
import { answers } from "@/services/answers";
import { api } from "@/services/api";
import { forecast } from "../../city/weather";
import { WeatherTools } from "./tools";

vi.mock("@/platform/network", () => ({ onNetworkChange: () => () => {} }));

const sun = ["04:32", "20:58"] as const;

test.each<[string, string[], keyof typeof pictures]>([
  ["01d", [...sun, "2024-05-10 23:00:00"], "weather/01n"],
  ["yr05n", [...sun, "2024-05-10 12:00:00"], "weather/05d"],
  ["yr05d", [...sun, "2024-05-10 04:32:00"], "weather/05n"],
  ["yr04", [], "weather/04n"],
  ["yr04d", [], "weather/04d"],
  ["yr09n", [], "weather/09"],
  ["yr05", [], "weather/01d"],
  ["fog", [], "weather/01d"],
])("the icon of %s with %j", (code, times, picture) => {
  expect(new WeatherTools().getWeatherIconPngAuto(code, ...times)).toBe(pictures[picture]);
});

test.each([
  [0, 20, -5],
  [-5, 30, -13],
  [10, 10, 9],
  [25, 0, 29],
  [0, 0, 0],
  [15, 4.7, 15],
  [7, -1, 7],
  [7, undefined, 7],
])("%i degrees in a wind of %s km/h feel like %i", (temperature, wind, felt) => {
  expect(new WeatherTools().feelTemp(temperature, wind as number)).toBe(felt);
});

const noon = new Date(2024, 4, 10, 14, 37);
const get = vi.spyOn(api.weather, "get");

beforeEach(() => {
  vi.useFakeTimers({ now: noon, toFake: ["Date"] });
  answers.clear();
  secureStorage.set("SETTINGS.daylightAuto", "true");
});
afterEach(() => vi.useRealTimers());

/** Loads a forecast as the city sends it. */
async function load(sent: unknown, onDone?: () => void) {
  get.mockResolvedValueOnce({ status: 200, headers: {}, data: sent });
  const tools = new WeatherTools();
  await tools.refresh(onDone);
  return tools;
}

test("a forecast stays until a complete newer one has come", async () => {
  const onDone = vi.fn();
  const tools = await load(forecast(), onDone);
  expect(tools.weather?.firstToday).toBe(14);
  expect(tools.loaded).toBe(true);
  const { weather } = tools;

  await load({ today: forecast().today }, onDone);
  expect([tools.loaded, tools.weather]).toEqual([false, weather]);
  expect(onDone).toHaveBeenCalledOnce();
});

const [first, ...others] = forecast()["5days"];
test.each([
  ["no list of days", { "5days": null }, 0],
  ["a hole in the list of days", { "5days": [first, null, ...others] }, 5],
  ["no today", { today: null }, undefined],
  ["no tomorrow", { tomorrow: undefined }, undefined],
])("a forecast with %s", async (_, change, days) => {
  const { weather5Days } = await load({ ...forecast(), ...change });
  expect(weather5Days?.length).toBe(days);
});

test("the current hour is the marked one, else the one of the clock, else the first", () => {
  const find = (change: (slot: object, index: number) => void) => {
    const given = forecast();
    given.today.weather.by_hours_first_day.forEach((slot, index) => {
      delete slot.firstToday;
      change(slot, index);
    });
    const tools = new WeatherTools();
    tools.refreshOnResult(given);
    return tools.weather?.firstToday;
  };
  expect(find((slot, index) => index === 3 && Object.assign(slot, { firstToday: "1" }))).toBe(3);
  expect(find(() => {})).toBe(14);
  expect(find((slot) => Object.assign(slot, { dt_txt: "2024-05-10 09:30:00" }))).toBe(0);
});

test.each([
  ["04:31", "day", "night"],
  ["04:32", "night", "day"],
  ["20:58", "day", undefined],
  ["20:59", "day", "night"],
])("at %s the theme %s becomes %s", async (time, theme, becomes) => {
  const sent = forecast();
  Object.assign(sent.today.weather, { sunrise: sun[0], sunset: sun[1] });
  const tools = new WeatherTools();
  tools.refreshOnResult(sent);
  tools.getDate = () => new Date(`2024-05-10T${time}:30`);
  const setTheme = vi.fn();
  await tools.trySetThemeAuto(theme, setTheme);
  expect(setTheme.mock.calls).toEqual(becomes ? [[becomes]] : []);
});
