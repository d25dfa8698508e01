import type { Form } from "@/ui/form";
import type { AdultDraft, ChildDraft, Registration } from "./drafts";
import type { Step } from "./steps";

/** The fields that the city names in its errors: the page where each stands, and its name there. */
const places = {
  firstname: ["personal", "name"],
  lastname: ["personal", "lastname"],
  pesel: ["personal", "pesel"],
  document: ["personal", "pesel"],
  email: ["account", "email"],
  password: ["account", "password"],
  repeat_password: ["account", "passwordRepeat"],
  address_street: ["address", "street"],
  address_nr: ["address", "house"],
  address_apartment_nr: ["address", "locale"],
  address_postcode: ["address", "zip"],
  address_city: ["address", "city"],
  phone: ["address", "phone"],
} as const;

/**
 * Shows the city's errors under their fields, and adds the pages with these fields to the way. From the last of them, the
 * way leads back to the current page. `errors` are by form and field, such as `AdultForm_2.pesel`; for a single person they are
 * by field.
 */
export function leadToErrors(form: Form<Registration>, errors: Record<string, string>) {
  const { way, adultsInfo, childrenInfo } = form.values;
  const steps = new Set<Step>();
  for (const [name, text] of Object.entries(errors)) {
    const [, kind = "Adult", number = 1, field] = /^(?:(Adult|Children)Form_(\d+)\.)?(\w+)$/.exec(name) ?? [];
    const index = Number(number) - 1;
    const person = (kind === "Adult" ? adultsInfo : childrenInfo)[index];
    const [page, place] = places[field as keyof typeof places] ?? [];
    if (!person || !place) continue;
    form.fieldsOf<AdultDraft | ChildDraft>(person).showErrors({ [place]: text });
    steps.add(kind === "Adult" ? `${page} ${index}` : "children");
  }
  steps.delete(form.step);
  form.set({ way: [...way, ...[...steps].reverse()] });
}
