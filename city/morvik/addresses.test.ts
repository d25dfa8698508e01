import { describe, expect, test } from "vitest";
import { centre, morvik, toDegrees } from ".";
import { addressAt, findPlaces } from "./addresses";
import type { House } from "./houses";

const house = (street: string) => morvik().houses.find((one) => one.street === street) as House;

describe("the city's address book", () => {
  test("names the house, the street, the district and the city", () => {
    const { latitude, longitude } = toDegrees(house("Ulica Bursztynowa").at);
    expect(addressAt(latitude, longitude)).toMatch(
      /^\d+, Ulica Bursztynowa, [^,]+, Morvik, województwo nadmorskie, 79-0\d\d, Polska$/,
    );
  });

  test("knows no address in the sea, and not the city's name outside its limits", () => {
    expect(addressAt(centre.latitude + 0.06, centre.longitude)).toBeUndefined();
    expect(addressAt(centre.latitude - 0.12, centre.longitude)).not.toMatch(/morvik/i);
  });

  test.each([
    ["Ulica Żeglarska 3", "3, Ulica Żeglarska"],
    ["ul. zeglarska 3, Morvik, Polska", "3, Ulica Żeglarska"],
    ["ZEGLARSKA", "Ulica Żeglarska"],
    ["żegl", "Ulica Żeglarska"],
    ["latarnia morska", "Latarnia Morska"],
    ["wyspa solna", "Wyspa Solna"],
  ])("finds %j", (typed, address) => {
    const [first] = findPlaces(typed);
    expect(first?.address.startsWith(`${address}, `)).toBe(true);
    expect(first?.address).toContain("Morvik");
  });

  test("finds a street by its name and district, and nothing for a name that isn't there", () => {
    const { district, street } = house("Ulica Lawendowa");
    expect(findPlaces(`${street} 1, ${district.name}`)[0]?.address).toContain("Ulica Lawendowa");
    expect(findPlaces("Marszałkowska 10")).toEqual([]);
    expect(findPlaces("  ")).toEqual([]);
  });
});
