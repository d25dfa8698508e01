// Generates the Android project, and checks that the app's settings and patches are in it.
import { spawnSync } from "node:child_process";
import { existsSync, mkdtempSync, readdirSync, readFileSync } from "node:fs";
import { tmpdir } from "node:os";
import packageJson from "../package.json";

const demand = (isTrue: boolean, otherwise: string) => {
  if (!isTrue) throw new Error(otherwise);
};

const run = (command: string, city?: string, stdio: "inherit" | "ignore" = "inherit") => {
  const env = { ...process.env, ...(city && { CITY_ORIGIN: city }) };
  const [program = "", ...given] = command.split(" ");
  return spawnSync(program, given, { env, stdio }).status === 0;
};

const CITY = "http://192.0.2.1:8090";
if (!run("npx expo prebuild -p android --no-install --clean", CITY)) process.exit(1);

const manifest = readFileSync("android/app/src/main/AndroidManifest.xml", "utf8");
for (const needed of [
  "ACCESS_FINE_LOCATION",
  "CAMERA",
  'android:scheme="morvikpl"',
  "default_notification_channel_id",
  'android:supportsRtl="false"',
  'android:allowBackup="false"',
  "|locale|",
])
  demand(manifest.includes(needed), `The manifest lacks ${needed}`);
demand(
  !/EXTERNAL_STORAGE"(?! android:maxSdkVersion="29")/.test(manifest),
  "The app asks for the phone's storage where it needs no permission",
);
demand(/<queries>(?:(?!<\/queries>).)*category\.LAUNCHER/s.test(manifest), "No other app would be found");

const activity = readFileSync("android/app/src/main/java/org/example/morvik/MainActivity.kt", "utf8");
for (const hiding of ["setRecentsScreenshotEnabled(false)", "addFlags(secure)"])
  demand(activity.includes(hiding), "The task switcher would show a picture of the app");

// Expo knows such a class by the name of its file.
const search = "expo-modules-autolinking resolve --platform android --json".split(" ");
const { stdout: modules } = spawnSync("npx", search, { encoding: "utf8" });
demand(modules.includes('"city.system.SystemPackage"'), "Android could send a form twice");

// Gradle's values for a build without the city's variables.
const folder = mkdtempSync(`${tmpdir()}/app-config-`);
const readByGradle = `node node_modules/expo-constants/scripts/getAppConfig.js . ${folder}`;
demand(run(readByGradle), "Gradle can't read the app's configuration");
const { extra } = JSON.parse(readFileSync(`${folder}/app.config`, "utf8"));
demand(extra.environment.CITY_ORIGIN === CITY, "The app would speak to another city than its manifest");
demand(!run(readByGradle, "http://192.0.2.2", "ignore"), "Gradle would build the app for another city");

// Precompiled modules don't contain their patches.
const { buildFromSource } = packageJson.expo.autolinking.android;
for (const patch of readdirSync("patches")) {
  const [name = ""] = patch.split("+");
  if (existsSync(`node_modules/${name}/local-maven-repo`))
    demand(
      buildFromSource.includes(name),
      `The patch of ${name} does nothing: it isn't built from its source`,
    );
}
