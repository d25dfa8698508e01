/*
 * Reads the facts about the phone once, when the module loads, with 0 or an empty text where Expo
 * has none.
 */
import { getAndroidId, nativeApplicationVersion } from "expo-application";
import { isDevice, totalMemory } from "expo-device";
import type { Device } from "./types";

export const device: Device = {
  totalMemory: totalMemory ?? 0,
  isPhysical: isDevice,
  installationId: getAndroidId(),
  version: nativeApplicationVersion ?? "",
};
