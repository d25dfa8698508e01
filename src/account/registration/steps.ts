import type { RegistrationState } from "./drafts";

type Place = Pick<RegistrationState, "typeSelected" | "step" | "adults">;

/** The pages that each adult goes through. */
const adultPages = ["personal", "account", "address", "interests"] as const;
const firstPages = ["confirmation", ...adultPages, "agreements"] as const;
const FURTHER_ADULTS = 7;

export type PageName = (typeof firstPages)[number] | "type" | "adults" | "children" | "done";

/**
 * The page of a step, and whose it is: 0 is the adult who registers. A household first has the same steps as one person;
 * then come the count of adults, four steps for each further adult, and the children.
 */
export function pageOf({ typeSelected, step, adults }: Place): { page: PageName; adult: number } {
  const first = firstPages[step];
  if (!typeSelected) return { page: "type", adult: 0 };
  if (first) return { page: first, adult: 0 };
  if (typeSelected === "single") return { page: "done", adult: 0 };
  if (step < FURTHER_ADULTS) return { page: "adults", adult: 0 };
  const stepsOfAdults = step - FURTHER_ADULTS;
  const adult = 1 + Math.floor(stepsOfAdults / adultPages.length);
  const page = adultPages[stepsOfAdults % adultPages.length];
  if (page && adult < adults) return { page, adult };
  return { page: page === "personal" ? "children" : "done", adult: 0 };
}

const names: Record<PageName, string> = {
  type: "Select Type",
  confirmation: "Type Confirm",
  personal: "Name & Pesel",
  account: "Email & Password",
  address: "Address",
  interests: "Interests",
  agreements: "Agreements",
  adults: "Add Adults",
  children: "Add Children",
  done: "Done",
};

/** How the page is reported. */
export function screenNameOf(place: Place): string {
  const { page, adult } = pageOf(place);
  if (page === "type") return names.type;
  const kind = place.typeSelected === "single" ? "Single" : "Family";
  if (adult === 0) return `${kind} - ${names[page]}`;
  return `${kind} - Add Adults - ${page === "account" ? "Email" : names[page]}`;
}
