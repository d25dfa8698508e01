import { afterAll, beforeAll, expect, test, vi } from "vitest";
import { Common, settings } from "@/common";
import { translateDefault as t } from "@/i18n";
import { City } from "../../../city/city";
import { districts } from "../../../city/morvik";
import { getSelectedAreaId, setSelectedAreaId } from "./home";
import { nextPickups } from "./pickups";

vi.mock("@/platform/network", () => ({ onNetworkChange: () => () => {} }));

let city: City;
const realApi = settings.api;
const said: unknown[] = [];

beforeAll(async () => {
  city = await City.open();
  Object.assign(settings, { api: `${city.url}/api` });
  Object.assign(Common, {
    checkConnectivity: (online: () => unknown) => online(),
    errorNetworkRetry: async () => false,
    setAlert: ({ alert }: { alert: string }) => said.push(alert),
  });
});
afterAll(() => {
  city.close();
  Object.assign(settings, { api: realApi });
});

test("the schedule is that of the account's district, else of the phone's, else of the first one", async () => {
  expect(await getSelectedAreaId(t)).toBe(districts[0]?.id);
  await setSelectedAreaId(7, t);
  expect(await getSelectedAreaId(t)).toBe(7);
  expect(city.received("/api/wastes/areas")).toHaveLength(1);

  Object.assign(Common, city.people.signIn("anna@morvik.example"));
  expect(await getSelectedAreaId(t)).toBe(7);
  expect(said).toEqual([t.text("WASTES_USER_AREA_NETWORK_UNKNOWN_ERROR", "alerts")]);
  await setSelectedAreaId(3, t);
  expect(await getSelectedAreaId(t)).toBe(3);
  city.faults.push({ path: "/api/wastes/area", status: 404 });
  expect(await setSelectedAreaId(5, t)).toBe(false);
  expect(await getSelectedAreaId(t)).toBe(3);
});

test("the next pickup of a kind is the first one after today", () => {
  const day = (date_of_collect: string, type_id: number) => ({
    date_of_collect,
    type_id,
    building_type_id: 1,
  });
  const days = [day("2026-12-30", 2), day("2026-12-23", 4), day("2026-12-24", 2), day("2027-01-02", 2)];
  expect([...nextPickups(days, "2026-12-23")]).toEqual([[2, "2026-12-24"]]);
});
