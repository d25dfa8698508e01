import { replaceEqualDeep } from "@tanstack/react-query";
import { Common } from "@/common";
import { leaveApp } from "@/platform/back";
import { plainStorage, readPlain } from "@/platform/storage";
import { api } from "./api";
import { httpRequest, type Reply, type RequestFailure, type RequestOptions, sleep } from "./http";
import { filled, flag, from, id, list, maybe, number, type Read, readReply, record, text } from "./replies";
import { say } from "./say";

const fields = {
  title: text,
  image: text,
  /** 2024-05-10 14:30 */
  publication_date: text,
};

/** An announcement or a piece of news, as far as the dashboard shows it. */
const post = record({ id }, fields);
export interface Post extends Read<typeof post> {}

const category = record(
  {
    id,
    /** In Polish. */
    name: text,
  },
  { contents: list(post) },
);
export interface Category extends Read<typeof category> {}

const event = record(
  {
    id,
    /** 10.05.2024 19:00, or a span of two such times. */
    date_label: text,
  },
  {
    ...fields,
    /** Unix seconds. */
    event_start_date: number,
  },
);
export interface Event extends Read<typeof event> {}

const banner = record(
  {
    /** A path on the city's web site. */
    image: filled,
  },
  {
    /** Some banners lead nowhere. */
    url: text,
  },
);
export interface Banner extends Read<typeof banner> {}

const startup = record(
  {},
  {
    alerts: maybe(list(post)),
    banners: maybe(list(banner)),
    contents_categories: maybe(list(category)),
    events: maybe(list(event)),
    texts_versions: record({}, { texts: number, agreements: number }),
    suggest_update: flag,
  },
);

/**
 * Current announcements and events, and the city's fixed texts. Some fields have translations beside them, such as
 * `statics_ua`.
 */
export interface StartupData extends Read<typeof startup> {
  // biome-ignore lint/suspicious/noExplicitAny: fixed texts are read where they are shown, with `useFixedText`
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

/** The number of failures after which loading is given up. */
const FAILURES = 10;
/** The pause between attempts in the background, in milliseconds. It doubles each time. */
const FIRST_PAUSE = 2000;
const LONGEST_PAUSE = 60_000;
/** How often it is asked for again if the reply has no `alerts`, and so isn't complete. */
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

type Part = (typeof parts)[number];

type IsQuiet = () => boolean | Promise<boolean>;

/**
 * Loads the start-up data with all texts. Texts that the phone has in their newest version aren't requested. While
 * `isQuiet` says so, the user is neither asked whether to try again nor told about a failure.
 */
export async function getStartupInfoEx(isQuiet: IsQuiet = () => false): Promise<StartupData | undefined> {
  const held = await storedVersions();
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
    payload = await load(address, startupIn, mayRepeat);
    if (!payload || payload.alerts) break;
  }
  if (!payload) return (await isQuiet()) ? undefined : sayThatNothingLoaded();
  await completeTexts(payload, held);
  // What the city sends again as it was stays the same record: nothing is drawn anew for it.
  return replaceEqualDeep(Common.startup_data, payload);
}

const startupIn = from({ startup }, (reply): StartupData => reply.startup);

/** Texts are stored apart from the rest. */
const isText = (name: string) => parts.some(({ field }) => name.includes(field));

/** Stored for the next start, in case the city doesn't answer then. */
export const storeStartupInfo = (data: StartupData) =>
  plainStorage
    .set(
      "StartupData",
      JSON.stringify(
        Object.fromEntries(Object.entries(data).filter(([name]) => !isText(name))),
        // JSON leaves out what is undefined. As null, it is read like the city's own reply, and compared with the next one.
        (_, value) => value ?? null,
      ),
    )
    .catch(() => {});

export async function getStoredStartupInfo(): Promise<StartupData | undefined> {
  const data: StartupData | undefined = readReply({ data: await readPlain("StartupData") }, startup);
  if (!data?.alerts) return;
  return Object.assign(data, ...(await Promise.all(parts.map(({ stored }) => readPlain(stored)))));
}

export type FixedTexts = Part["field"];

/** Loads fixed texts that are missing from the start-up data, and adds them there. */
export async function takeTexts(field: FixedTexts, options: RequestOptions): Promise<Reply> {
  const { address, stored } = parts.find((part) => part.field === field) ?? parts[0];
  const reply = await httpRequest({ url: address(), ...options });
  const texts = ifItHolds(field)(reply.data);
  if (texts) {
    store(stored, texts, field);
    Common.startup_data = { ...Common.startup_data, ...texts };
  }
  return { ...reply, data: texts };
}

/** Adds the texts that the phone has. New ones are loaded and stored afterwards, so that nobody waits for that. */
async function completeTexts(payload: StartupData, held: Versions) {
  const { texts = 0, agreements = 0 } = payload.texts_versions ?? {};
  const current = { texts, agreements };
  const versions = { ...held };
  const keep = async ({ name, field, stored }: Part, texts: StartupData) => {
    if (!(await store(stored, texts, field))) return;
    versions[name] = current[name];
    plainStorage.set("TextsVersions", JSON.stringify(versions));
  };
  const renew = async (part: Part) => {
    const texts = await load(part.address(), ifItHolds(part.field), async () => false);
    if (!texts) return;
    Common.startup_data = { ...Common.startup_data, ...texts };
    await keep(part, texts);
  };
  const outdated: Part[] = [];
  for (const part of parts) {
    const { name, field, stored } = part;
    if (ifItHolds(field)(payload)) {
      keep(part, payload);
      continue;
    }
    const cached = await readPlain<StartupData>(stored);
    Object.assign(payload, cached);
    if (!cached || current[name] > held[name]) outdated.push(part);
  }
  outdated.forEach(renew);
}

/** Asks until there is a result, `mayRepeat` says no, or it has failed too often. */
async function load(
  url: string,
  take: (reply: StartupData, faults: string[]) => StartupData | undefined,
  mayRepeat = () => Common.errorNetworkRetry(),
): Promise<StartupData | undefined> {
  for (let failures = 0; failures <= FAILURES; failures++) {
    // The phone doesn't always report a new network, so it is asked each time.
    while (!Common.connected && !(await Common.checkConnectivity())) await sleep(1000);
    try {
      const found = readReply(await httpRequest({ url, isQuiet: true }), take);
      if (found) return found;
    } catch (failure) {
      // Nothing was sent, so this isn't counted as a failure.
      if ((failure as RequestFailure).why === "offline") {
        failures -= 1;
        continue;
      }
    }
    if (!(await mayRepeat())) return;
  }
}

/** Accepts a reply only if it holds the texts: a truncated one would delete those that are stored. */
const ifItHolds =
  (field: string) =>
  (data?: StartupData): StartupData | undefined =>
    Object.keys(data?.[field] ?? {}).length > 0 ? data : undefined;

/** The app can't run without any data, so the message then leaves it. If older data are there, it only informs. */
async function sayThatNothingLoaded(): Promise<undefined> {
  const hasData = Boolean(Common.startup_data.alerts);
  await say("APP_STARTUP_NETWORK_FAILED_ERROR", {
    whenFocused: "forced",
    onAlertClose: !hasData && leaveApp,
  });
}

async function storedVersions(): Promise<Versions> {
  const stored = await readPlain<Versions>("TextsVersions");
  return { texts: Number(stored?.texts) || 0, agreements: Number(stored?.agreements) || 0 };
}

/** Says whether the texts were stored. Only then may their version be noted: the phone won't ask for it again. */
async function store(stored: Part["stored"], record: StartupData, field: string): Promise<boolean> {
  const texts = Object.entries(record).filter(([name]) => name.includes(field));
  try {
    await plainStorage.set(stored, JSON.stringify(Object.fromEntries(texts)));
    return true;
  } catch {
    return false;
  }
}

// Offered through `Common.tools`, but not used by the app itself.

export const getTexts = async () =>
  (await load(parts[0].address(), ifItHolds("statics"))) ?? sayThatNothingLoaded();

export const getAgreements = async () =>
  (await load(parts[1].address(), ifItHolds("agreements"))) ?? sayThatNothingLoaded();

export const cacheTexts = (record: StartupData) => store("TextsData", record, "statics");

export const cacheAgreements = (record: StartupData) => store("AgreementsData", record, "agreements");

export const getTextsCached = () => readPlain<StartupData>("TextsData");

export const getAgreementsCached = () => readPlain<StartupData>("AgreementsData");
