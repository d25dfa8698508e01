/*
 * Checks which landscape is chosen for a code, a wind and a time, in winter from the app's own
 * pictures and otherwise from an address.
 */
import { pictures } from "@assets/pictures/weather";
import { expect, test } from "vitest";
import { getWeatherPicturePngAuto } from "./landscape";

const sun = ["06:00", "18:00"] as const;

// Codes without "yr" add no sights, so there the wind decides: at 40 both hurricane pictures get
// 14 points and the first wins.
test.each([
  ["winter, snow", "yr13d", 10, "2024-01-10 12:00:00", "winter-day-overcast"],
  ["a gale in winter", "yr03d", 36, "2024-12-10 12:00:00", "winter-day-gale"],
  ["a clear winter night", "yr01n", 5, "2024-02-10 22:00:00", "winter-night-clear"],
  ["wind in autumn", "yr01d", 25, "2024-10-10 12:00:00", "JESIEN_AUTUMN/9_JESIEN_wietrznie.png"],
  ["wind and rain", "yr09d", 25, "2024-10-10 12:00:00", "JESIEN_AUTUMN/10_JESIEN_wietrznie_deszcz.png"],
  ["the other service by day", "10d", 40, "2024-04-10 12:00:00", "WIOSNA_SPRING/11_WIOSNA_huragan.png"],
  ["the other service by night", "10d", 0, "2024-06-10 02:00:00", "__NOC_LATO/1_NOC_LATO_czyste_niebo.png"],
])("%s", (_, code, wind, time, file) => {
  const picture = getWeatherPicturePngAuto(code, wind, ...sun, time);
  // A winter picture missing from the map fails here, since an address is then expected.
  const local = pictures[`landscape/${file}`];
  expect(picture).toEqual(local ?? { uri: expect.stringMatching(`/weather-fs/${file}$`) });
});
