import { defineConfig } from "@playwright/test";
import { findChromium } from "./scripts/browser";

export default defineConfig({
  testDir: "e2e",
  fullyParallel: true,
  use: { viewport: { width: 390, height: 844 }, launchOptions: { executablePath: findChromium() } },
});
