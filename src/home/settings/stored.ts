import { secureStorage } from "@/platform/storage";
import { firstChoices } from "@/services/notifications";

/** What the city can notify about. */
export const channels = ["alerts", "news", "events", "fillings", "air"] as const;
export type Channel = (typeof channels)[number];
/** The channels that notify during some hours of the day only. */
export type WindowedChannel = "news" | "events" | "fillings";

type Flag = "daylightAuto" | Channel | `${Channel}AtNight` | `${Channel}AtWeekends`;
type Hour = `${WindowedChannel}Hours${"From" | "To"}`;

/** The user's choices, each stored under a key of its own. */
export type StoredSettings = Record<Flag, boolean> &
  Record<Hour, string> & {
    /** 0: biometrics or the PIN alone, 1: the user chooses, 2: biometrics and then the PIN. */
    bioMode: number;
    /** In percent. */
    airLevel: number;
    /** Empty for no district. */
    airRegion: string;
  };
export type SettingName = keyof StoredSettings;

/** The values of a first run, as they are stored. */
const first = { daylightAuto: "", bioMode: "0", ...firstChoices } as Record<SettingName, string>;
const names = Object.keys(first) as SettingName[];

/** Reads stored texts. Missing and invalid ones get the values that the city assumes too. */
export function understood(
  texts: { readonly [name in SettingName]?: string | null },
  districts: readonly string[],
) {
  const read = (name: SettingName): string | number | boolean => {
    const text = texts[name] ?? "";
    const number = Number.parseInt(text, 10);
    if (name === "bioMode") return [1, 2].includes(number) ? number : 0;
    if (name === "airLevel") return number > 0 ? number : 150;
    if (name === "airRegion") return districts.includes(text) ? text : "";
    if (!/Hours(From|To)$/.test(name)) return text === "true";
    if (text && !/nan/i.test(text)) return text;
    return name.endsWith("From") ? "10:00" : "18:00";
  };
  return Object.fromEntries(names.map((name) => [name, read(name)])) as StoredSettings;
}

/** What the button that restores the defaults changes: it must not turn off a warning that the user has asked for. */
export const defaults: Partial<StoredSettings> = Object.fromEntries(
  Object.entries(understood(first, [])).filter(([name]) => !/^(air|alertsAt)/.test(name)),
);

export async function loadSettings(districts: readonly string[]): Promise<StoredSettings> {
  const texts = await Promise.all(
    names.map(async (name) => [name, await secureStorage.get(`SETTINGS.${name}`)]),
  );
  return understood(Object.fromEntries(texts), districts);
}

export async function storeSettings(changes: { readonly [name in SettingName]?: unknown }) {
  await Promise.all(
    Object.entries(changes).map(([name, value]) => secureStorage.set(`SETTINGS.${name}`, String(value))),
  );
}

/** The changes after one end of a channel's hours was picked: the other end moves along if they would cross. */
export function hoursAfterPick(
  settings: StoredSettings,
  channel: WindowedChannel,
  end: "From" | "To",
  time: string,
): Partial<StoredSettings> {
  const other = end === "From" ? "To" : "From";
  const standing = settings[`${channel}Hours${other}`];
  const crosses = end === "From" ? standing < time : standing > time;
  return { [`${channel}Hours${end}`]: time, ...(crosses && { [`${channel}Hours${other}`]: time }) };
}
