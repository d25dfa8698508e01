import { DateTime } from "luxon";
import { expect, test } from "vitest";
import { keys } from "@/common/keys";
import { Buses } from "./buses";
import { busNetwork } from "./data/bus-network";

const buses = new Buses();
const routes = buses.routes();
async function get(path: string, time: string) {
  buses.now = () => DateTime.fromISO(`2026-03-10T${time}`);
  const headers = { Authorization: `Bearer ${keys.transportToken}` };
  return (await routes.request(`/transport/buses/${path}`, { headers })).json();
}

test("the same night tram is on its way before midnight and after it", async () => {
  const line = busNetwork().lines.find(({ isNight }) => isNight);
  const first = line?.courses[0]?.stops[0]?.platform.id;
  const times = async (time: string) =>
    (await get(`stop/${first}`, time)).times
      .filter(([route]: [number]) => route === line?.id)
      .map((row: string[]) => row[3]?.slice(0, 2));
  expect((await times("23:55:00")).at(-1)).toBe("28");
  expect((await times("00:05:00"))[0]).toBe("00");
});

test("vehicles drive along their way by the clock", async () => {
  const before = await get("gps-positions", "12:00:00");
  const after = await get("gps-positions", "12:01:00");
  expect(before.buses.length).toBeGreaterThan(300);
  const moved = before.buses.filter(([lat, lng, , , , trip]: number[]) => {
    const now = after.buses.find((row: number[]) => row[5] === trip);
    const metres = now && Math.hypot((now[0] - (lat ?? 0)) * 111_320, (now[1] - (lng ?? 0)) * 64_500);
    return metres > 100 && metres < 900;
  });
  expect(moved.length).toBeGreaterThan(0.9 * before.buses.length);
});
