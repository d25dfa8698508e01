import { expect, test, vi } from "vitest";
import { api } from "@/services/api";
import { getCoordsByAddress } from "./places";

vi.mock("@/transport/section", () => ({}));

const inWarsaw = { lat: "52.25", lon: "21.01", display_name: "5, Długa, Warszawa, Polska" };
const inCity = { lat: "54.61", lon: "17.03", display_name: "5, Ulica Długa, Morvik, Polska" };

test.each([
  ["among the hits", [inWarsaw, inCity], 1],
  ["only when the city is named", [inWarsaw], 2],
])("a street that other towns have too is found %s", async (_, hits, requests) => {
  const search = vi
    .spyOn(api.geocode, "getCoordsByAddressOSM")
    .mockReset()
    .mockImplementation(async (text) => ({
      status: 200,
      headers: {},
      data: text.includes("Morvik") ? [inCity] : hits,
    }));
  expect(await getCoordsByAddress("Długa 5 ", {})).toMatchObject({
    places: [{ address: "5, Ulica Długa, Morvik" }],
  });
  expect(search).toHaveBeenCalledTimes(requests);
});
