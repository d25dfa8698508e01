import type { ConfigContext, ExpoConfig } from "expo/config";

/** A build for a real city is given its values by the environment; src/common/settings.ts reads and explains them. */
const environment = Object.fromEntries(
  Object.entries(process.env).filter(([name]) => name.startsWith("CITY_")),
);

/** The stand-in city speaks plain http; no other server may. */
const usesCleartextTraffic = !environment.CITY_API;

export default ({ config }: ConfigContext): ExpoConfig => ({
  ...(config as ExpoConfig),
  android: { ...config.android, package: environment.CITY_PACKAGE ?? "org.example.morvik" },
  plugins: [
    ...(config.plugins ?? []),
    ["react-native-maps", { androidGoogleMapsApiKey: environment.CITY_MAPS_KEY ?? "" }],
    ["expo-build-properties", { android: { usesCleartextTraffic, minSdkVersion: 26 } }],
  ],
  extra: { environment },
});
