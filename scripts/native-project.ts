// Generates the Android project and looks whether what the app needs has arrived there.
import { spawnSync } from "node:child_process";
import { readFileSync } from "node:fs";

const { status } = spawnSync("npx", ["expo", "prebuild", "-p", "android", "--no-install", "--clean"], {
  stdio: "inherit",
});
if (status !== 0) process.exit(1);

const manifest = readFileSync("android/app/src/main/AndroidManifest.xml", "utf8");
for (const needed of [
  "ACCESS_FINE_LOCATION",
  "CAMERA",
  'android:scheme="morvik"',
  "default_notification_channel_id",
  'android:supportsRtl="false"',
])
  if (!manifest.includes(needed)) throw new Error(`The manifest lacks ${needed}`);

if (!/<queries>(?:(?!<\/queries>).)*category\.LAUNCHER/s.test(manifest))
  throw new Error("No other app would be found");

const activity = readFileSync("android/app/src/main/java/org/example/morvik/MainActivity.kt", "utf8");
if (!activity.includes("setRecentsScreenshotEnabled(false)"))
  throw new Error("The task switcher would show a picture of the app");
