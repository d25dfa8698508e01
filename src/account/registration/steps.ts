/** The pages about each adult. The adult's number follows the page's name; 0 is the one who registers. */
type AdultPage = "personal" | "account" | "address" | "interests";

export type Step = "type" | "confirmation" | `${AdultPage} ${number}` | "agreements" | "adults" | "children";

export type PageName = AdultPage | Exclude<Step, `${AdultPage} ${number}`>;

export function pageOf(step: Step): { page: PageName; adult: number } {
  const [page, adult = 0] = step.split(" ");
  return { page: page as PageName, adult: Number(adult) };
}

/** The steps depend on it. */
export interface WhoRegisters {
  typeSelected: "single" | "family";
  /** With the first adult, whom the count on the page leaves out. */
  adults: number;
}

/** The step after another one. After the last one, the registration is sent. */
export function stepAfter(step: Step, { typeSelected, adults }: WhoRegisters): Step {
  const { page, adult } = pageOf(step);
  switch (page) {
    case "type":
      return "confirmation";
    case "confirmation":
      return "personal 0";
    case "personal":
      return `account ${adult}`;
    case "account":
      return `address ${adult}`;
    case "address":
      return `interests ${adult}`;
    case "interests":
      if (adult === 0) return "agreements";
      break;
    case "agreements":
      if (typeSelected === "family") return "adults";
  }
  return adult + 1 < adults ? `personal ${adult + 1}` : "children";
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
};

/** The name under which a step is reported. */
export function nameOf(step: Step | "done", typeSelected: WhoRegisters["typeSelected"]): string {
  if (step === "type") return names.type;
  const kind = typeSelected === "single" ? "Single" : "Family";
  if (step === "done") return `${kind} - Done`;
  const { page, adult } = pageOf(step);
  if (adult === 0) return `${kind} - ${names[page]}`;
  return `${kind} - Add Adults - ${page === "account" ? "Email" : names[page]}`;
}
