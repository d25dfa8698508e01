import { Hono } from "hono";
import { DateTime } from "luxon";
import { airStations } from "@/common/districts";

/** A kind of day: its title, and the forecast's codes for the night, the morning, the afternoon and the evening. */
interface Sky {
  title: string;
  codes: readonly [night: string, morning: string, afternoon: string, evening: string];
  /** Degrees above the month's mean. */
  warmer: number;
  /** Kilometres an hour. */
  wind: number;
}

const skies: Sky[] = [
  { title: "Pogodnie", codes: ["02", "01", "02", "03"], warmer: 2, wind: 11 },
  { title: "Częściowe zachmurzenie", codes: ["03", "03", "02", "03"], warmer: 1, wind: 14 },
  { title: "Przelotne opady", codes: ["04", "46", "40", "03"], warmer: 0, wind: 22 },
  { title: "Pochmurnie", codes: ["04", "04", "04", "04"], warmer: -1, wind: 16 },
  { title: "Deszcz", codes: ["04", "09", "09", "46"], warmer: -2, wind: 29 },
  { title: "Częściowe zachmurzenie", codes: ["04", "03", "03", "02"], warmer: 0, wind: 18 },
  { title: "Czyste niebo", codes: ["01", "01", "01", "01"], warmer: 3, wind: 8 },
];

/** Snow instead of rain when it freezes, with the titles for it. */
const frozen: Record<string, string> = { "40": "44", "46": "49", "09": "13" };
const frozenTitles: Record<string, string> = {
  "Przelotne opady": "Niewielkie opady śniegu",
  Deszcz: "Śnieg",
};

/** Millimetres in an hour. */
const falls: Record<string, number> = { "40": 0.3, "44": 0.3, "46": 0.4, "49": 0.4, "09": 1.2, "13": 1.2 };

/** Codes without sun or moon in their picture have no letter. */
const isCovered = (code: string) => ["09", "13", "46", "49"].includes(code);

/** Mean temperature by month, on the coast. */
const climate = [0, 1, 3, 7, 12, 16, 18, 18, 14, 10, 5, 2];

/** The sky of a day. It is the same at every request. */
function skyOf(day: DateTime): Sky {
  const number = Math.floor(day.startOf("day").toSeconds() / 86_400);
  return skies[(number * 5) % skies.length] as Sky;
}

/** Sunrise and sunset of a place on the Baltic coast, in hours. */
function sunOf(day: DateTime): [rise: number, set: number] {
  const half = 6 + 2.6 * Math.sin(((day.ordinal - 80) / 365) * 2 * Math.PI);
  const noon = day.isInDST ? 12.9 : 11.9;
  return [noon - half, noon + half];
}

const clock = (hours: number) => DateTime.fromObject({ hour: 0 }).plus({ hours }).toFormat("HH:mm");
const rounded = (value: number, digits = 0) => Number(value.toFixed(digits));

function temperatureAt(time: DateTime) {
  const sky = skyOf(time);
  const month = climate[time.month - 1] ?? 0;
  const swing = time.month > 3 && time.month < 10 ? 5 : 2;
  return month + sky.warmer + swing * Math.sin(((time.hour - 9) / 24) * 2 * Math.PI);
}

function codeAt(time: DateTime) {
  const [rise, set] = sunOf(time);
  const plain = skyOf(time).codes[Math.floor(time.hour / 6)] ?? "03";
  const code = temperatureAt(time) < 1 ? (frozen[plain] ?? plain) : plain;
  const isDay = time.hour > rise && time.hour < set;
  return `yr${code}${isCovered(code) ? "" : isDay ? "d" : "n"}`;
}

function slot(time: DateTime, now: DateTime) {
  const sky = skyOf(time);
  const icon = codeAt(time);
  const amount = falls[icon.slice(2, 4)];
  return {
    dt_txt: time.toFormat("yyyy-MM-dd HH:mm:ss"),
    ...(time.hasSame(now, "hour") && { firstToday: 1 }),
    main: {
      temp: rounded(temperatureAt(time) + 273.15, 2),
      humidity: rounded(72 - sky.warmer * 4 - 10 * Math.sin(((time.hour - 9) / 24) * 2 * Math.PI)),
      pressure: 1013 + sky.warmer * 3,
    },
    wind: { speed: rounded(sky.wind + 4 * Math.sin(time.hour / 3), 1), deg: (time.ordinal * 40) % 360 },
    weather: [{ icon }],
    ...(amount && { rain: { "3h": amount } }),
  };
}

/** The forecast of a day, in steps of so many hours. */
const slots = (day: DateTime, now: DateTime, step = 1) =>
  Array.from({ length: 24 / step }, (_, index) => slot(day.startOf("day").set({ hour: index * step }), now));

function inShort(day: DateTime) {
  const sky = skyOf(day);
  const [rise, set] = sunOf(day);
  const freezes = temperatureAt(day.set({ hour: 12 })) < 1;
  const summer = Math.max(0, Math.sin(((day.ordinal - 80) / 365) * 2 * Math.PI));
  return {
    weather: (freezes && frozenTitles[sky.title]) || sky.title,
    temperature_max: rounded(temperatureAt(day.set({ hour: 15 }))),
    temperature_min: rounded(temperatureAt(day.set({ hour: 3 }))),
    wind: sky.wind,
    wind_deg: (day.ordinal * 40) % 360,
    humidity: 72 - sky.warmer * 4,
    pressure: 1013 + sky.warmer * 3,
    uv: { value: rounded(1 + summer * (4 + sky.warmer)) },
    sunrise: clock(rise),
    sunset: clock(set),
  };
}

function inFull(day: DateTime, now: DateTime) {
  const hours = slots(day, now);
  const first = Math.max(
    0,
    hours.findIndex((hour) => "firstToday" in hour),
  );
  return {
    ...inShort(day),
    temperature: rounded(temperatureAt(day.hasSame(now, "day") ? now : day.set({ hour: 12 }))),
    by_hours_first_day: hours,
    by_hours_first_8: hours.slice(Math.min(first, 16), Math.min(first, 16) + 8),
  };
}

/** How clean the air is, with the colours by night and by day; each level begins at a share of the norm. */
const levels: [from: number, state: string, color: string, color_day: string][] = [
  [110, "Zła", "#FF9292", "#b5352a"],
  [80, "Dostateczna", "#ff9f5a", "#a85a00"],
  [50, "Umiarkowana", "#FBBC05", "#8a6700"],
  [25, "Dobra", "#9be37a", "#3f7a25"],
  [0, "Bardzo dobra", "#48FF79", "#257a3c"],
];

/** The station that sends no values. */
const SILENT = "Rybaczówka";

/** Calm and cold air holds more dust. */
function air(day: DateTime) {
  const base = 60 - skyOf(day).wind + Math.max(0, 8 - (climate[day.month - 1] ?? 0)) * 3;
  return {
    stations: airStations.flatMap((station, index) => {
      if (station === SILENT) return [];
      const percent = Math.max(8, rounded(base * (0.7 + ((index * 7) % 10) / 12)));
      const [, state = "", color = "", color_day = ""] = levels.find(([from]) => percent >= from) ?? [];
      return {
        station,
        percent,
        state,
        color,
        color_day,
        "PM10.val": rounded(percent * 0.5, 1),
        "PM25.val": rounded(percent * 0.25, 1),
        carriage: percent <= 80,
        rover: percent <= 80,
        run: percent <= 50,
      };
    }),
  };
}

const months =
  "stycznia lutego marca kwietnia maja czerwca lipca sierpnia września października listopada grudnia".split(
    " ",
  );
const days = "poniedziałek wtorek środa czwartek piątek sobota niedziela".split(" ");

/** The forecast of today, tomorrow and the days after, as it is at this hour. */
export function forecast(now = DateTime.now()) {
  const tomorrow = now.plus({ days: 1 }).startOf("day");
  return {
    today: { weather: inFull(now, now), air: air(now) },
    tomorrow: { weather: inFull(tomorrow, now), air: air(tomorrow) },
    "5days": [1, 2, 3, 4, 5].map((ahead) => {
      const day = now.plus({ days: ahead }).startOf("day");
      return {
        date: `${days[day.weekday - 1]}, ${day.day} ${months[day.month - 1]}`,
        icon: codeAt(day.set({ hour: 13 })),
        ...inShort(day),
        by_hours: slots(day, now, 3),
      };
    }),
  };
}

export function weather() {
  const api = new Hono();
  api.get("/weather/list", (c) => c.json(forecast()));
  return api;
}
