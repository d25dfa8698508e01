import type { ConfigContext, ExpoConfig } from "expo/config";
import { AndroidConfig, withAndroidManifest, withMainActivity } from "expo/config-plugins";
import variables from "./src/platform/environment/variables.json";

const { env } = process;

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
    .filter(([name, use]) => env[name] && (use !== "development" || env.NODE_ENV === "development"))
    .map(([name]) => [name, env[name]]),
);

/** The stand-in city speaks plain http; no other server may. */
const usesCleartextTraffic = !env.CITY_API;

/** Between apps, Android shows a picture of each. This one's may hold a child's marks or a ticket. */
const hideFromTaskSwitcher = (config: ExpoConfig) =>
  withMainActivity(config, ({ modResults, ...rest }) => {
    const created = "super.onCreate(null)\n";
    if (!modResults.contents.includes(created))
      throw new Error("The activity isn't created as it used to be.");
    const hidden = "    if (Build.VERSION.SDK_INT >= 33) setRecentsScreenshotEnabled(false)\n";
    return {
      ...rest,
      modResults: { ...modResults, contents: modResults.contents.replace(created, created + hidden) },
    };
  });

/** Without this, Android says of every other app that it isn't installed. Which ones there are, only the city knows. */
const seeOtherApps = (config: ExpoConfig) =>
  withAndroidManifest(config, ({ modResults, ...rest }) => {
    const { manifest } = modResults;
    const launcher = {
      action: [{ $: { "android:name": "android.intent.action.MAIN" } }],
      category: [{ $: { "android:name": "android.intent.category.LAUNCHER" } }],
    };
    manifest.queries = [...(manifest.queries ?? []), { intent: [launcher] }];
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

export default ({ config }: ConfigContext): ExpoConfig =>
  neverMirror(
    seeOtherApps(
      hideFromTaskSwitcher({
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
        extra: { environment },
      }),
    ),
  );
