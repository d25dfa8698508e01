import { readFileSync, writeFileSync } from "node:fs";
import type { ConfigContext, ExpoConfig } from "expo/config";
import {
  AndroidConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withDangerousMod,
  withMainActivity,
} from "expo/config-plugins";
import variables from "./src/platform/environment/variables.json";

type Given = Record<string, string | undefined>;

const given: Given = Object.fromEntries(
  Object.entries(process.env).filter(([name]) => name.startsWith("CITY_")),
);

/** What `prebuild` was given. */
const GIVEN = "environment.json";

/**
 * `prebuild` writes the manifest, and Gradle has this file read once more for what the app reads when it runs. Both have to
 * speak of the same city.
 */
function readByGradle(): Given {
  const before: Given = JSON.parse(readFileSync(`android/${GIVEN}`, "utf8"));
  const other = Object.keys(given).filter((name) => given[name] !== before[name]);
  if (other.length > 0)
    throw new Error(`android/ was made with another ${other.join(", ")}. Run \`expo prebuild\` with it.`);
  return before;
}
const env = process.argv[1]?.includes("getAppConfig") ? readByGradle() : given;

const leaveForGradle = (config: ExpoConfig) =>
  withDangerousMod(config, [
    "android",
    (made) => {
      writeFileSync(`${made.modRequest.platformProjectRoot}/${GIVEN}`, JSON.stringify(given));
      return made;
    },
  ]);

/** A build for a real city is given all its values: any other would send residents to the stand-in city. */
const missing = Object.entries(variables).flatMap(([name, use]) =>
  use === "needed" && !env[name] ? name : [],
);
if (env.CITY_API && missing.length > 0)
  throw new Error(
    `A build for a real city needs ${missing.join(", ")} too: src/common/settings.ts says what they are.`,
  );

/** What the app reads when it runs. Anybody can read it there. */
const environment = Object.fromEntries(
  Object.entries(variables)
    .filter(([name, use]) => env[name] && (use !== "development" || process.env.NODE_ENV === "development"))
    .map(([name]) => [name, env[name]]),
);

/** The stand-in city speaks plain http; no other server may. */
const usesCleartextTraffic = !env.CITY_API;

const CREATED = "super.onCreate(null)\n";
const HIDDEN = "    if (Build.VERSION.SDK_INT >= 33) setRecentsScreenshotEnabled(false)\n";
const HIDDEN_BEFORE_13 = `
  // Before Android 13 only a window without screenshots is hidden. This one allows them while it is in front.
  override fun onWindowFocusChanged(hasFocus: Boolean) {
    super.onWindowFocusChanged(hasFocus)
    if (Build.VERSION.SDK_INT >= 33) return
    val secure = android.view.WindowManager.LayoutParams.FLAG_SECURE
    if (hasFocus) window.clearFlags(secure) else window.addFlags(secure)
  }
}
`;

/** Between apps, Android shows a picture of each. This one's may hold a child's marks or a ticket. */
const hideFromTaskSwitcher = (config: ExpoConfig) =>
  withMainActivity(config, ({ modResults, ...rest }) => {
    const { contents } = modResults;
    if (!contents.includes(CREATED)) throw new Error("The activity isn't created as it used to be.");
    const hidden = contents.replace(CREATED, CREATED + HIDDEN).replace(/\}\s*$/, HIDDEN_BEFORE_13);
    return { ...rest, modResults: { ...modResults, contents: hidden } };
  });

/** Without this, Android says of every other app that it isn't installed. Which ones there are, only the city knows. */
const seeOtherApps = (config: ExpoConfig) =>
  withAndroidManifest(config, ({ modResults, ...rest }) => {
    const launcher = {
      action: [{ $: { "android:name": "android.intent.action.MAIN" } }],
      category: [{ $: { "android:name": "android.intent.category.LAUNCHER" } }],
    };
    // Into the element that is there: Android's build tools may refuse a second one.
    modResults.manifest.queries[0]?.intent?.push(launcher);
    return { ...rest, modResults };
  });

/** On a phone that speaks Arabic, Android would mirror the app, which is written from left to right. */
const neverMirror = (config: ExpoConfig) =>
  withAndroidManifest(config, ({ modResults, ...rest }) => {
    // A library may say otherwise.
    const said = { "android:supportsRtl": "false", "tools:replace": "android:supportsRtl" } as const;
    Object.assign(AndroidConfig.Manifest.getMainApplicationOrThrow(modResults).$, said);
    return { ...rest, modResults };
  });

/** The app tells Android its own language, which would have the window made anew. */
const keepWindow = (config: ExpoConfig) =>
  withAndroidManifest(config, ({ modResults, ...rest }) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(modResults);
    activity["android:configChanges"] += "|locale|layoutDirection";
    return { ...rest, modResults };
  });

/** From Android 11 on, nobody needs a permission to choose a photo or a document. */
const LAST_WITH_STORAGE_PERMISSION = "29";
const askForStorageOnOldPhones = (config: ExpoConfig) =>
  withAndroidManifest(config, ({ modResults, ...rest }) => {
    for (const { $: permission } of modResults.manifest["uses-permission"] ?? [])
      if (permission["android:name"].endsWith("EXTERNAL_STORAGE"))
        Object.assign(permission, { "android:maxSdkVersion": LAST_WITH_STORAGE_PERMISSION });
    return { ...rest, modResults };
  });

const COMPILED_WITH = `// hermesFlags = ["-O", "-output-source-map"]`;
const WITHOUT_NAMES = `hermesFlags = ["-O", "-output-source-map", "-fstrip-function-names"]`;

/** The names of functions take a seventh of the compiled app. Nothing reads them: a source map finds an error's line. */
const dropFunctionNames = (config: ExpoConfig) =>
  withAppBuildGradle(config, ({ modResults, ...rest }) => {
    const { contents } = modResults;
    if (!contents.includes(COMPILED_WITH))
      throw new Error("The compiler's flags aren't where they used to be.");
    return {
      ...rest,
      modResults: { ...modResults, contents: contents.replace(COMPILED_WITH, WITHOUT_NAMES) },
    };
  });

const changes = [
  leaveForGradle,
  hideFromTaskSwitcher,
  seeOtherApps,
  neverMirror,
  keepWindow,
  askForStorageOnOldPhones,
  dropFunctionNames,
];

export default ({ config }: ConfigContext): ExpoConfig =>
  changes.reduce<ExpoConfig>((changed, change) => change(changed), {
    ...(config as ExpoConfig),
    version: env.CITY_VERSION ?? config.version,
    android: {
      ...config.android,
      package: env.CITY_PACKAGE ?? "org.example.morvik",
      versionCode: Number(env.CITY_BUILD ?? 1),
      googleServicesFile: env.CITY_GOOGLE_SERVICES,
    },
    plugins: [
      ...(config.plugins ?? []),
      ["react-native-maps", { androidGoogleMapsApiKey: env.CITY_MAPS_KEY ?? "" }],
      ["expo-build-properties", { android: { usesCleartextTraffic, minSdkVersion: 26 } }],
    ],
    // The app doesn't use Expo's router: this only keeps each build from telling about it.
    extra: { environment, router: { root: "src/app" } },
  });
