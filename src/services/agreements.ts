import { Common } from "@/common";
import { formatted } from "./formatted";
import { byKey, from, type Read, type Reader, readReply, record, text } from "./replies";
import type { FixedTexts } from "./startup-data";

export const agreementFields = {
  title: text,
  /** Wins over `text`. */
  textFormatted: formatted,
  text,
  /** One sentence, to stand beside a checkbox. */
  short: text,
  /** Where the list of all agreements shows it: "root" or a folder, and the position there. */
  override: from(byKey(text), ({ 0: target, 1: position }): readonly [string, number] | undefined =>
    target ? [target, Number(position) || 0] : undefined,
  ),
};

/** A rule or a consent of the city. Its folder and its position there are the same in every language. */
const agreement = record({}, agreementFields);
export interface AgreementEntry extends Read<typeof agreement> {}

export type AgreementFolder = "application" | "assistant" | "plant_tree";

/** Reads each record once: `useCommon` needs the same result for the same data. */
function once<Type>(read: Reader<Type>) {
  const known = new WeakMap<object, Type | undefined>();
  return (data: unknown): Type | undefined => {
    if (!data || typeof data !== "object") return;
    if (!known.has(data)) known.set(data, readReply({ data, asked: "A fixed text" }, read));
    return known.get(data);
  };
}

const readAgreement = once(agreement);
const readFolders = once(byKey(byKey(agreement)));

/** A folder's agreements by their position. One without a translation stays in Polish. */
export function agreementsOf(folder: string, language: string): Readonly<Record<number, AgreementEntry>> {
  const { agreements, [`agreements_${language}`]: translated } = Common.startup_data;
  return { ...readFolders(agreements)?.[folder], ...readFolders(translated)?.[folder] };
}

/** The start-up data hold the texts once for each language. A text without a translation stays in Polish. */
export function inLanguage(field: "statics" | "card_states", language: string): Record<string, unknown> {
  const { [field]: polish, [`${field}_${language}`]: translated } = Common.startup_data;
  return { ...polish, ...Object.fromEntries(Object.entries(translated ?? {}).filter(([, text]) => text)) };
}

/** The parameters of the route `FormattedAgreements`: a function that finds the text, so that it follows the language. */
export interface FormattedAgreementsParams {
  /** Passed to `getAgreement`. */
  agreements?: unknown;
  /** Which texts are loaded if this one is missing. */
  source?: FixedTexts;
  getAgreement?: (agreements: unknown, language: string) => AgreementEntry | undefined;
  /** The header's title. Default: "Regulaminy". */
  title?: string;
}

/** `navigation.navigate("FormattedAgreements", agreementAt("application", 0))` shows the rules of the resident card. */
export const agreementAt = (folder: AgreementFolder, position: number): FormattedAgreementsParams => ({
  source: "agreements",
  agreements: Common.startup_data.agreements,
  getAgreement: (_, language) => agreementsOf(folder, language)[position],
});

/** The same for a fixed text, such as `personal_data_app`. */
export const staticText = (name: string): FormattedAgreementsParams => ({
  source: "statics",
  agreements: Common.startup_data.statics,
  getAgreement: (_, language) => readAgreement(inLanguage("statics", language)[name]),
});
