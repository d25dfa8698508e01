import { agreementFields } from "./agreements";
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

/** Takes the consents out of a reply. There is always something to consent to, so none means that they are missing. */
export const readConsents = from(
  { agreements: record({}, { agreements: consents, status: number }) },
  ({ agreements: { status = 0, agreements } }) =>
    status >= 0 && Object.keys(agreements).length > 0 ? agreements : undefined,
);

export const hasConsented = (given: Consents | undefined, folder: string, position: number) =>
  (given?.[folder]?.[position]?.state ?? 0) > 0;
