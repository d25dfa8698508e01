import { expect, test } from "vitest";
import { from } from "@/services/replies";
import { type Fleet, feed, fleetAfter } from "./feed";
import type { SharedVehicle } from "./vehicles";

const at = { latitude: "54.6", longitude: 17 };
const first = {
  key: "a",
  mevo: {
    unified: { providerId: 111, provider: { appAndroidLink: "https://mevo.example/?bike=" } },
    vehicles: [{ ...at, providerVehicleId: 7, type: "bycicle" }],
  },
  mevo_stations: {
    unified: { providerId: 112 },
    vehicles: [{ ...at, providerVehicleId: "S1", cnt: 1, is_renting: true }],
  },
  zeved: {
    vehicles: [
      {
        ...at,
        providerVehicleId: 7,
        providerId: 1,
        provider: { name: "Traficar" },
        powerSourcePercentage: 60,
      },
      { ...at, providerVehicleId: 7, providerId: "24", displayIdentifier: "D7", powerSourcePercentage: 80 },
      { ...at, providerVehicleId: 8, providerId: 5 },
    ],
  },
  tier: {
    unified: { providerId: "2052" },
    vehicles: [{ ...at, providerVehicleId: 1, model: null }],
  },
};
const rest = { mevo: [], mevo_stations: [], blinkee: [], zeved: [], quick: [], mobility4: [], tier: [] };

const answer = (sent: object, before?: Fleet) => from(feed, (reply) => fleetAfter(reply, before))(sent, []);
const after = (...sent: object[]) =>
  sent.reduce<Fleet | undefined>((before, reply) => answer(reply, before), undefined) as Fleet;
const find = ({ vehicles }: Fleet, providerId: number): SharedVehicle | undefined =>
  vehicles.find((vehicle) => Number(vehicle.providerId) === providerId);

test("the first answer has all vehicles and their operators", () => {
  const fleet = after(first);
  expect(fleet.vehicles.map(({ key }: SharedVehicle) => key)).toEqual([0, 1, 2, 3, 4]);
  expect(fleet.operators.map(({ name, title }) => `${name} ${title}`)).toEqual([
    "111 Mevo",
    "1 Traficar",
    "24 ",
    "2052 Tier",
  ]);
  expect(find(fleet, 111)).toMatchObject({
    model: "Bike",
    lat: 54.6,
    provider: { appAndroidLink: "https://mevo.example/?bike=7" },
  });
  expect(find(fleet, 24)).toMatchObject({ plates: "D7", model: "Dott Hulajnoga" });
  expect(find(fleet, 2052)?.model).toBeUndefined();
  expect(answer({ key: 1, mevo: { vehicles: [] } })).toBeUndefined();
  expect(answer({ key: 1 }, fleet)).toBeUndefined();
});

test("a change updates its vehicle, also with zeros", () => {
  const fleet = after(first, {
    ...rest,
    key: "b",
    zeved: [
      { providerId: 24, providerVehicleId: "7", powerSourcePercentage: 0, latitude: 0, longitude: 17.5 },
    ],
    mevo_stations: [{ providerVehicleId: "S1", cnt: 0, is_renting: false }],
  });
  expect(fleet.key).toBe("b");
  expect(find(fleet, 24)).toMatchObject({ key: 3, powerSourcePercentage: 0, lat: 54.6, lng: 17.5 });
  expect(find(fleet, 1)).toMatchObject({ powerSourcePercentage: 60 });
  expect(find(fleet, 112)).toMatchObject({ key: 1, cnt: 0, is_renting: false });
});

test("vehicles are added and removed, and a source missing from a full answer has none", () => {
  const { tier, ...withoutTier } = rest;
  const fleet = after(first, {
    ...withoutTier,
    key: "b",
    mevo: [
      { providerVehicleId: 7, delete: 1 },
      { providerVehicleId: 99, delete: 1 },
      { ...at, providerVehicleId: 8 },
    ],
  });
  expect(find(fleet, 111)).toMatchObject({ key: 5, providerVehicleId: 8, model: "e-Bike" });
  expect(find(fleet, 2052)).toBeUndefined();
  expect(fleet.operators).toHaveLength(4);
  const { tier: all, ...others } = first;
  expect(find(after(others, { ...rest, tier: all }), 2052)).toMatchObject({ lat: 54.6 });
});
