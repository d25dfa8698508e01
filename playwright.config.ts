import { defineConfig } from "@playwright/test";
import "./e2e/clock";
import { findChromium } from "./scripts/browser";

export default defineConfig({
  projects: [
    { name: "browser", testDir: "e2e" },
    { name: "phone", testDir: "phone" },
  ],
  fullyParallel: true,
  // A machine that does much else at a time now and then swallows a click. What fails twice is a fault.
  retries: process.env.CI ? 1 : 0,
  timeout: 120_000,
  expect: { timeout: 20_000 },
  use: {
    viewport: { width: 390, height: 844 },
    // Half a day away from the city: a time that is read or shown by the phone's clock would be a wrong one.
    timezoneId: "Pacific/Auckland",
    launchOptions: { executablePath: findChromium() },
  },
});
