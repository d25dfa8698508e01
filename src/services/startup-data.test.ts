import { expect, test, vi } from "vitest";
import { Common } from "@/common";
import { getStartupInfoEx, getStoredStartupInfo, storeStartupInfo } from "./startup-data";

test("what the city sends again as it was stays the same record, so that the dashboard isn't drawn anew", async () => {
  const startup = {
    alerts: [{ id: 1, title: "Silny wiatr", image: null }],
    statics: { contact: "Rynek 1" },
    agreements: { application: "Regulamin" },
  };
  vi.stubGlobal("fetch", async () => Response.json({ startup }));
  Object.assign(Common, { connected: true, checkConnectivity: (act: () => unknown) => act() });
  const sent = await getStartupInfoEx();
  await storeStartupInfo(sent as never);
  const kept = await getStoredStartupInfo();
  Common.startup_data = kept as never;
  expect(kept?.alerts).toHaveLength(1);
  expect(await getStartupInfoEx()).toBe(kept);
});
