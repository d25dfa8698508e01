import { type AgreementEntry, agreementFields, agreementsOf } from "./agreements";
import { byKey, flag, from, number, type Read, record, text } from "./replies";

/** What a person has answered to an agreement. It may hold the agreement itself. */
export const consent = record(
  {},
  {
    ...agreementFields,
    /** 1 given, 0 waiting, anything else declined. */
    state: number,
    date: text,
    /** There is nothing to decide. */
    simple: flag,
  },
);
export interface Consent extends Read<typeof consent> {}

/** The consents of a person by folder and position, which are those of their agreements. */
export const consents = byKey(byKey(consent));
export type Consents = Read<typeof consents>;

/** A consent, and which of the city's published agreements it is about. */
export interface Given {
  folder: string;
  position: string;
  consent: Consent;
}

/** The consent holds the agreement itself, in case the city no longer publishes that. */
export const agreementIn = ({ folder, position, consent }: Given, language: string): AgreementEntry =>
  agreementsOf(folder, language)[Number(position)] ?? consent;

/** The consents one by one. Those without any text are left out: nobody could tell what they are about. */
export const readable = (consents: Consents | undefined, language: string): Given[] =>
  Object.entries(consents ?? {})
    .flatMap(([folder, entries]) =>
      Object.entries(entries).map(([position, consent]) => ({ folder, position, consent })),
    )
    .filter((given) => {
      const { title, text, textFormatted } = agreementIn(given, language);
      return title || text || textFormatted;
    });

/** Takes the consents out of a reply. There is always something to consent to, so none means that they are missing. */
export const readConsents = from(
  { agreements: record({}, { agreements: consents, status: number }) },
  ({ agreements: { status = 0, agreements } }) =>
    status >= 0 && Object.keys(agreements).length > 0 ? agreements : undefined,
);

export const hasConsented = (given: Consents | undefined, folder: string, position: number) =>
  (given?.[folder]?.[position]?.state ?? 0) > 0;
