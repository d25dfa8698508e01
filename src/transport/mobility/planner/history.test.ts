import { expect, test } from "vitest";
import { plainStorage } from "@/platform/storage";
import { addSearchHistory, getPresetAddress, getSearchHistory, savePresetAddress } from "./history";

const coords = { lat: 54, lng: 17 };
const trip = (srcLocation: string, dstLocation: string) => ({
  srcLocation,
  srcCoords: coords,
  dstLocation,
  dstCoords: coords,
});

test("the last five destinations are kept, each once", async () => {
  await plainStorage.set("TransportCarsSearchHistory", JSON.stringify([{ dstLocation: "Nowhere" }, null]));
  for (const to of ["a", "b", "c", "d", "e", "f"]) await addSearchHistory(trip("x", to));
  await addSearchHistory(trip("y", "d"));
  expect((await getSearchHistory()).map(({ srcLocation, dstLocation }) => srcLocation + dstLocation)).toEqual(
    ["yd", "xf", "xe", "xc", "xb"],
  );
});

test("home and work are stored separately, and unreadable entries are dropped", async () => {
  await savePresetAddress({ address: "Home", coords }, false);
  await plainStorage.set("TransportCarsSearchWorkAddress", "{");
  expect(await getPresetAddress(false)).toEqual({ address: "Home", coords });
  expect(await getPresetAddress(true)).toBeUndefined();
});
