import { Common } from "@/common";
import { leaveApp } from "@/platform/back";
import { plainStorage } from "@/platform/storage";
import { api } from "./api";
import { httpRequest, type Reply, type RequestFailure, type RequestOptions, sleep } from "./http";
import { say } from "./say";

/** What the city shows today, and the fixed texts. Beside some fields stand their translations, as `statics_ua`. */
export interface StartupData {
  texts_versions?: Versions;
  // biome-ignore lint/suspicious/noExplicitAny: the records' types stand beside the screens that read them
  alerts?: any[];
  // biome-ignore lint/suspicious/noExplicitAny: as above
  [field: string]: any;
}

interface Versions {
  texts: number;
  agreements: number;
}

declare module "@/common" {
  interface CommonRecord {
    startup_data: StartupData;
  }
}
Common.startup_data = [] as unknown as StartupData;

/** So often nothing useful may come before it is given up. */
const FAILURES = 10;
/** Between two rounds of attempts of which nobody is told: at first short, then twice as long each time. */
const FIRST_PAUSE = 2000;
const LONGEST_PAUSE = 60_000;
/** A reply without `alerts` is no start-up data; so often it is asked for once more. */
const INCOMPLETE_REPLIES = 3;

const parts = [
  {
    name: "texts",
    field: "statics",
    stored: "TextsData",
    address: () => api.contents.urls.statics(),
  },
  {
    name: "agreements",
    field: "agreements",
    stored: "AgreementsData",
    address: () => api.contents.urls.agreements(),
  },
] as const;

type IsQuiet = () => boolean | Promise<boolean>;

/**
 * The start-up data with all texts: those that the phone holds in their newest version are not asked for. Whoever already
 * does something else (`isQuiet`) is neither asked whether to try again nor told that nothing came.
 */
export async function getStartupInfoEx(isQuiet: IsQuiet = () => false): Promise<StartupData | undefined> {
  const held = await heldVersions();
  const address = api.contents.urls.startupInfo({
    statics: !(held.texts > 0),
    agreements: !(held.agreements > 0),
  });
  let pause = FIRST_PAUSE;
  const mayRepeat = async () => {
    if (!(await isQuiet())) return Common.errorNetworkRetry();
    await sleep(pause);
    pause = Math.min(2 * pause, LONGEST_PAUSE);
    return true;
  };
  let payload: StartupData | undefined;
  for (let repeat = 0; repeat <= INCOMPLETE_REPLIES; repeat++) {
    if (repeat > 0) await sleep(1000);
    payload = sound(await load(address, (data) => data?.startup, mayRepeat));
    if (!payload || payload.alerts) break;
  }
  if (!payload) return (await isQuiet()) ? undefined : sayThatNothingLoaded();
  await completeTexts(payload, held);
  return payload;
}

/** What screens read as lists of records. */
const lists = ["alerts", "banners", "contents_categories", "event_categories", "events"];

const isRecord = (value: unknown) => typeof value === "object" && value !== null;

/** Without what isn't what it should be, so that no screen has to expect it. An empty list may come as anything. */
export const sound = (data: StartupData | undefined): StartupData | undefined =>
  data &&
  Object.fromEntries(
    Object.entries(data).flatMap(([name, value]) => {
      if (lists.includes(name)) return [[name, Object.values(isRecord(value) ? value : []).filter(isRecord)]];
      // The texts, by their names.
      const isWhole = !isText(name) || isRecord(value);
      return isWhole ? [[name, value]] : [];
    }),
  );

/** A payload's texts are stored by themselves. */
const isText = (name: string) => parts.some(({ field }) => name.includes(field));

/** For a later start on which the city doesn't answer. */
export const keepStartupInfo = (data: StartupData) =>
  plainStorage
    .set(
      "StartupData",
      JSON.stringify(Object.fromEntries(Object.entries(data).filter(([name]) => !isText(name)))),
    )
    .catch(() => {});

export async function getStartupInfoKept(): Promise<StartupData | undefined> {
  const data = sound((await read<StartupData>("StartupData")) ?? undefined);
  if (!data?.alerts) return;
  return Object.assign(data, ...(await Promise.all(parts.map(({ stored }) => read(stored)))));
}

export const getTexts = async () =>
  (await load(parts[0].address(), holding("statics"))) ?? sayThatNothingLoaded();

export const getAgreements = async () =>
  (await load(parts[1].address(), holding("agreements"))) ?? sayThatNothingLoaded();

export type FixedTexts = (typeof parts)[number]["field"];

/** For a screen that misses some of them: asks the city for these texts, and gives them to all screens. */
export async function takeTexts(field: FixedTexts, options: RequestOptions): Promise<Reply> {
  const { address, stored } = parts.find((part) => part.field === field) ?? parts[0];
  const reply = await httpRequest({ url: address(), ...options });
  const texts = holding(field)(reply.data);
  if (texts) {
    keep(stored, texts, field);
    Common.startup_data = { ...Common.startup_data, ...texts };
  }
  return { ...reply, data: texts };
}

export const cacheTexts = (record: StartupData) => keep("TextsData", record, "statics");

export const cacheAgreements = (record: StartupData) => keep("AgreementsData", record, "agreements");

export const getTextsCached = () => read<StartupData>("TextsData");

export const getAgreementsCached = () => read<StartupData>("AgreementsData");

async function completeTexts(payload: StartupData, held: Versions) {
  const current = payload.texts_versions ?? { texts: 0, agreements: 0 };
  const versions = { ...held };
  for (const { name, field, stored, address } of parts) {
    if (!(held[name] > 0) && payload[field]) {
      if (await keep(stored, payload, field)) versions[name] = current[name];
      continue;
    }
    const cached = await read<StartupData>(stored);
    // Texts of yesterday are better than none; their version stays, so that the next start asks again.
    const isOld = !cached || current[name] > held[name];
    const newer = isOld ? await load(address(), holding(field), async () => false) : undefined;
    if (newer && (await keep(stored, newer, field))) versions[name] = current[name];
    Object.assign(payload, newer ?? cached);
  }
  if (versions.texts !== held.texts || versions.agreements !== held.agreements)
    plainStorage.set("TextsVersions", JSON.stringify(versions));
}

/** Asks until there is a result, it may not be repeated after a round of attempts, or it has failed too often. */
async function load(
  url: string,
  // biome-ignore lint/suspicious/noExplicitAny: the server's reply, of which each caller takes its part
  take: (data: any) => StartupData | undefined,
  mayRepeat = () => Common.errorNetworkRetry(),
): Promise<StartupData | undefined> {
  for (let failures = 0; failures <= FAILURES; failures++) {
    // The phone may have found a network without telling, so it is asked each time.
    while (!Common.connected && !(await Common.checkConnectivity())) await sleep(1000);
    try {
      const found = take((await httpRequest({ url, isQuiet: true })).data);
      if (found) return found;
    } catch (failure) {
      // Nothing was sent, and it goes on when there is a network again.
      if ((failure as RequestFailure).why === "offline") {
        failures -= 1;
        continue;
      }
    }
    if (!(await mayRepeat())) return;
  }
}

/** A reply counts only with what was asked for: one that is cut off, or another server's, would wipe the texts. */
const holding =
  (field: string) =>
  (data?: StartupData): StartupData | undefined =>
    Object.keys(data?.[field] ?? {}).length > 0 ? data : undefined;

/** Without any data there is no app; who only wanted newer ones goes on with those of before. */
async function sayThatNothingLoaded(): Promise<undefined> {
  const hasData = Boolean(Common.startup_data.alerts);
  await say("APP_STARTUP_NETWORK_FAILED_ERROR", {
    whenFocused: "forced",
    onAlertClose: !hasData && leaveApp,
  });
}

async function heldVersions(): Promise<Versions> {
  const stored = await read<Versions>("TextsVersions");
  return { texts: Number(stored?.texts) || 0, agreements: Number(stored?.agreements) || 0 };
}

/** Whether the texts are stored. Only then may their version be noted: the phone doesn't ask for it again. */
async function keep(stored: string, record: StartupData, field: string): Promise<boolean> {
  const texts = Object.entries(record).filter(([name]) => name.includes(field));
  try {
    await plainStorage.set(stored, JSON.stringify(Object.fromEntries(texts)));
    return true;
  } catch {
    return false;
  }
}

async function read<Value>(stored: string): Promise<Value | null> {
  try {
    return JSON.parse((await plainStorage.get(stored)) ?? "null");
  } catch {
    return null;
  }
}
