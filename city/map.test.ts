import { expect, test } from "vitest";
import { map } from "./map";
import { centre } from "./morvik";

const ask = async (path: string) => (await map().request(`http://city.test${path}`)).json();

test("the map's style names no address but the city's own", async () => {
  for (const look of ["day", "night", "air"]) {
    const addresses = JSON.stringify(await ask(`/tiles/style.json?look=${look}`)).match(/https?:\/\/[^/]+/g);
    expect(new Set(addresses)).toEqual(new Set(["http://city.test"]));
  }
});

test("the geocoder answers as Nominatim does", async () => {
  const { latitude, longitude } = centre;
  expect(await ask("/nominatim/search.php?format=jsonv2&q=Rynek%202")).toContainEqual({
    lat: expect.stringMatching(/^54\.\d+$/),
    lon: expect.stringMatching(/^17\.\d+$/),
    display_name: expect.stringContaining("2, Rynek, Stare Miasto, Morvik"),
  });
  expect(await ask(`/nominatim/reverse.php?format=jsonv2&lat=${latitude}&lon=${longitude}`)).toEqual({
    display_name: expect.stringContaining("Rynek, Stare Miasto, Morvik"),
  });
  expect(await ask(`/nominatim/reverse.php?format=jsonv2&lat=${latitude + 0.1}&lon=${longitude}`)).toEqual({
    error: expect.any(String),
  });
});
