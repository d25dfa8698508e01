import { Common } from "@/common";
import type { FixedTexts } from "./startup-data";

/** A rule or a consent of the city. Its folder and its position there are the same in every language. */
export interface AgreementEntry {
  title?: string;
  /** In the city's format for long texts; wins over `text`. */
  textFormatted?: readonly unknown[];
  text?: string;
  /** One sentence, to stand beside a checkbox. */
  short?: string;
  /** Where the list of all agreements shows it: "root" or a folder, and the position there. */
  override?: readonly [target: string, position: number];
}

export type AgreementFolder = "application" | "assistant" | "plant_tree";

/** The start-up data hold the texts once for each language. A text without a translation stays in Polish. */
export function inLanguage(field: FixedTexts, language: string) {
  const { [field]: polish, [`${field}_${language}`]: translated } = Common.startup_data;
  return { ...polish, ...Object.fromEntries(Object.entries(translated ?? {}).filter(([, text]) => text)) };
}

export function agreementsOf(folder: AgreementFolder, language: string): readonly AgreementEntry[] {
  const polish: AgreementEntry[] = inLanguage("agreements", "pl")[folder] ?? [];
  const translated: AgreementEntry[] = inLanguage("agreements", language)[folder] ?? [];
  return polish.map((entry, position) => translated[position] ?? entry);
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
  getAgreement: (_, language) => inLanguage("statics", language)?.[name],
});
