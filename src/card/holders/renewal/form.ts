import type { PersonRecord } from "@/services/session";
import type { Id } from "@/services/values";
import type { Form } from "@/ui/form";

export const bases = ["pit", "resident", "spouse", "student"] as const;
export const features = ["ticket", "sunday", "buses", "family", "family_plus", "senior_plus"] as const;
export const designs = ["standard", "limited"] as const;

type Page = "intro" | "form" | "basis" | "features" | "photo" | "info" | "card" | "point";

export interface Entered {
  way: readonly Page[];
  isAgreementAccepted: boolean;
  phone: string;
  street: string;
  house: string;
  locale: string;
  zip: string;
  city: string;
  basis: readonly (typeof bases)[number][];
  features: readonly (typeof features)[number][];
  /** A data address. */
  photo: string;
  design: (typeof designs)[number] | "";
  point: Id;
}

/** The form begins with the data that the city has. */
export const initialValues = (person: PersonRecord): Entered => ({
  way: ["intro"],
  isAgreementAccepted: false,
  phone: person.phone ?? "",
  street: person.address_street ?? "",
  house: String(person.address_nr ?? ""),
  locale: String(person.address_apartment_nr ?? ""),
  zip: person.address_postcode ?? "",
  city: person.address_city ?? "",
  basis: [],
  features: [],
  photo: "",
  design: "",
  point: "",
});

export interface PageProps {
  person: PersonRecord;
  form: Form<Entered>;
}
