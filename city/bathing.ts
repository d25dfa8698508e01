import { Hono } from "hono";
import { DateTime } from "luxon";
import { bathingSites, classes, facilities } from "./data/bathing-sites";
import { toDegrees } from "./morvik";

const day = (ahead: number) => DateTime.now().plus({ days: ahead }).toFormat("dd/MM/yyyy");

/** The city's bathing sites as they are today, by their numbers. */
export const sites = (origin = ""): Record<string, object> =>
  Object.fromEntries(
    Object.entries(bathingSites).map(([id, { at, hours, season, measured, ...place }]) => {
      const { latitude, longitude } = toDegrees([at[0] * 1000, at[1] * 1000]);
      const [air_temperature, water_temperature, wind_speed] = measured;
      const page = `${origin}/www/kapieliska/${id}`;
      return [
        id,
        {
          ...place,
          center: [longitude.toFixed(6), latitude.toFixed(6)],
          opening_hours: hours,
          season: season.map(day).join(" - "),
          classification: place.classes.map((level, age) => ({
            year: DateTime.now().year - 1 - age,
            img: `${origin}/www/kapieliska/klasa/${level}.png`,
            status: classes[level] ?? "",
          })),
          infrastructure: place.facilities.map((name) => ({
            img: `${origin}/www/kapieliska/img/opt/${facilities[name]}.jpg`,
            name,
          })),
          organizer: "Gmina Miasta Morvik",
          station: "Powiatowa Stacja Sanitarno-Epidemiologiczna w Morviku",
          rank: {
            value: "Woda przydatna do kąpieli",
            quality_test_date: day(-9),
            quality_next_test_date: day(12),
          },
          water_profile:
            "Piaszczyste dno opada łagodnie. Po ulewnych deszczach woda może być przez dwa dni gorsza niż zwykle.",
          water_profile_url: page,
          water_profile_download: `${page}.pdf`,
          weather_date: DateTime.now().toFormat("dd.MM.yyyy '10:00'"),
          air_temperature,
          water_temperature,
          wind_speed,
        },
      ];
    }),
  );

export function bathing() {
  const app = new Hono();
  app.get("/api/weather/pools", (c) => c.json({ pools: sites(new URL(c.req.url).origin) }));
  app.get("/www/kapieliska/:page", (c) =>
    c.html("<!doctype html><title>Profil wody</title><h1>Profil wody</h1>"),
  );
  return app;
}
