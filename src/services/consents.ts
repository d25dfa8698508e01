import type { AgreementFolder } from "./agreements";

export interface Consent {
  /** 1 given, 0 waiting, anything else declined. */
  state: number | string;
  date?: string;
}

/** The consents of a person. The n-th consent of a folder belongs to the n-th agreement there. */
export type Consents = Partial<Record<AgreementFolder, readonly Consent[]>>;

export const hasConsented = (consents: Consents | undefined, folder: AgreementFolder, position: number) =>
  Number(consents?.[folder]?.[position]?.state) > 0;
