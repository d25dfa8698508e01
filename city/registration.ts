import { randomUUID } from "node:crypto";
import { type Context, Hono } from "hono";
import { invitation } from "./data/residents";
import { isStrong, type People, type Resident, refusal, WEAK_PASSWORD } from "./people";

/** A person as sent by the app's forms: all values as texts, or numbers in a JSON record. */
type Form = Record<string, string | number | undefined>;
type Errors = Record<string, string[]>;

const REQUIRED = ["firstname", "lastname"];
const ADDRESS = ["address_street", "address_nr", "address_postcode", "address_city"];

const isYes = (value: unknown) => Number(value) === 1;

export function isPesel(pesel: string) {
  const weights = [1, 3, 7, 9, 1, 3, 7, 9, 1, 3, 1];
  const sum = weights.reduce((total, weight, place) => total + weight * Number(pesel[place]), 0);
  return /^\d{11}$/.test(pesel) && sum % 10 === 0;
}

/** New accounts for one person or a household, and the checks before them. */
export function registration(people: People) {
  const known = (field: string, value: unknown) =>
    value ? people.residents.some(({ person }) => person[field] === String(value)) : false;

  const checks: Record<string, (value: string) => string | false> = {
    pesel: (pesel) =>
      isPesel(pesel)
        ? known("pesel", pesel) && "Osoba już istnieje"
        : "Podany numer pesel jest nieprawidłowy",
    phone: (phone) => known("phone", phone) && "Telefon jest już używany",
    email: (email) =>
      known("email", email) && "Nie można wykorzystać tego samego adresu e-mail dla kilku osób.",
  };

  /** Checks the fields that were sent. */
  function wrongValues(form: Form): Errors {
    const found: Errors = {};
    for (const [field, check] of Object.entries(checks)) {
      const error = form[field] && check(String(form[field]));
      if (error) found[field] = [error];
    }
    if (form.password) {
      if (form.password !== form.repeat_password) found.repeat_password = ["Podane hasła nie są takie same"];
      if (!isStrong(String(form.password))) found.password = [WEAK_PASSWORD];
    }
    return found;
  }

  function errorsIn(form: Form, required: string[]): Errors {
    const found: Errors = {};
    for (const field of required) if (!form[field]) found[field] = ["Nieprawidłowe dane."];
    if (isYes(form.is_foreigner) ? !form.document || form.pesel : !form.pesel)
      found.pesel = ["Podany numer pesel jest nieprawidłowy"];
    Object.assign(found, wrongValues(form));
    if (form.interests && !isYes(form.acceptance_interests))
      found.acceptance_interests = ["Musisz zaakceptować warunki dotyczące zainteresowań"];
    if (!isYes(form.acceptance1)) found.acceptance1 = ["Musisz zaakceptować regulamin"];
    if (!isYes(form.acceptance2)) found.acceptance2 = ["Musisz wyrazić zgodę na przetwarzanie danych"];
    return found;
  }

  const personOf = (form: Form): Resident["person"] => {
    const text = (field: string) => String(form[field] ?? "");
    const id = 1 + Math.max(...people.residents.map(({ person }) => person.person_id));
    return {
      person_id: id,
      id,
      firstname: text("firstname"),
      lastname: text("lastname"),
      pesel: text("pesel") || text("document"),
      is_foreigner: Number(form.is_foreigner ?? 0),
      email: text("email"),
      phone: text("phone"),
      address_street: text("address_street"),
      address_nr: text("address_nr"),
      address_apartment_nr: text("address_apartment_nr"),
      address_postcode: text("address_postcode"),
      address_city: text("address_city"),
      card_status: 0,
      is_primary: 0,
      is_child: 0,
      is_student: 0,
      is_student_librus: 0,
      pin: "",
    };
  };

  /** Without a password the person has no login. */
  function add(form: Form, more: object) {
    const { email, password } = form;
    const person = { ...personOf(form), ...more };
    people.residents.push({ email: String(email), password: String(password || randomUUID()), person });
    return person;
  }

  /** An account without a resident record: that of the session, or the one with this address and password. */
  function unfinished(c: Context, form: Form) {
    if (!form.need_add_person_email) return people.of(c);
    const account = people.find(String(form.need_add_person_email));
    return account?.password === form.need_add_person_password ? account : undefined;
  }

  const api = new Hono();

  api.post("/users/checkmulti", async (c) => {
    const { besrv, is_child, ...asked } = (await c.req.parseBody()) as Record<string, string>;
    const strange = Object.keys(asked).filter((field) => !(field in checks) && !field.endsWith("password"));
    if (strange.length > 0) throw new Error(`A check of ${strange}`);
    const found = wrongValues(asked);
    return Object.keys(found).length > 0 ? refusal(c, found) : c.json({ status: "ok" });
  });

  api.post("/users/register", async (c) => {
    const form = (await c.req.parseBody()) as Form;
    const completes = isYes(form.need_add_person);
    const found = errorsIn(form, [
      ...REQUIRED,
      ...ADDRESS,
      "phone",
      ...(completes ? [] : ["email", "password"]),
    ]);
    if (Object.keys(found).length > 0) return refusal(c, found);
    if (!completes) return c.json({ person_id: add(form, { is_primary: 1 }).person_id });
    const account = unfinished(c, form);
    if (!account) return refusal(c, "Incorrect current password");
    if (Number(account.person.card_status) !== -1) return refusal(c, "Osoba już istnieje");
    account.isUnfinished = false;
    account.person = { ...personOf(form), is_primary: 1, email: account.email };
    return c.json({ person_id: account.person.person_id });
  });

  const isAdult = (name: string) => name.startsWith("AdultForm_");

  /** Finds the errors in the forms of a household. `isNew`: the first adult manages it, and needs a password. */
  function refusedIn(forms: [name: string, form: Form][], isNew: boolean) {
    const requiredOf = (name: string, form: Form) => [
      ...REQUIRED,
      ...(isAdult(name) ? [...ADDRESS, "phone", "email"] : []),
      ...((isNew && name === "AdultForm_1") || isYes(form.need_account) ? ["email", "password"] : []),
    ];
    // Each error is a list: the text, and its subject.
    const refused = forms.flatMap(([name, form]) => {
      const found = Object.entries(errorsIn(form, requiredOf(name, form)));
      const texts = found.map(([field, texts]) => [field, texts.map((text) => [text, field])]);
      return found.length > 0 ? [[name, Object.fromEntries(texts)]] : [];
    });
    return refused.length > 0 && { message: { type: "error", content: Object.fromEntries(refused) } };
  }

  /** An adult gets an e-mail and has to agree. */
  function join(head: Resident["person"], name: string, form: Form) {
    const fullName = `${head.firstname} ${head.lastname}`;
    const household = { parent_person_id: head.person_id, parent_person_full_name: fullName };
    add(form, { ...household, ...(isAdult(name) ? invitation() : { is_child: 1 }) });
    if (isAdult(name))
      people.letters.push({
        to: String(form.email),
        text: `${fullName} chce dodać Cię do konta rodzinnego. Czy się zgadzasz?`,
      });
  }

  const packedIn = async (c: Context) => {
    const { packed } = (await c.req.parseBody()) as { packed: string };
    return Object.entries(JSON.parse(packed) as Record<string, Form>);
  };

  api.post("/users/register/family", async (c) => {
    const forms = await packedIn(c);
    const refused = refusedIn(forms, true);
    if (refused) return c.json(refused, 400);
    const [, main] = forms[0] ?? [];
    if (!main) return refusal(c, "Brakuje osoby");
    const head = add(main, { is_primary: 1 });
    for (const [name, form] of forms.slice(1)) join(head, name, form);
    return c.json({ person_id: head.person_id });
  });

  api.post("/users/register/family/members", async (c) => {
    const { person } = people.of(c);
    const forms = await packedIn(c);
    const refused = refusedIn(forms, false);
    if (refused) return c.json(refused, 400);
    for (const [name, form] of forms) join(person, name, form);
    return c.json({ status: "ok" });
  });

  /** Adds a person who already has an account. */
  api.post("/cards/welcomeadult", async (c) => {
    const { person } = people.of(c);
    const { email } = (await c.req.parseBody()) as Record<string, string>;
    const invited = people.find(email);
    if (!invited) return c.json({ message: { content: "Nie znaleziono konta o podanym adresie" } });
    join(person, "AdultForm_1", invited.person as Form);
    return c.json({ info: { status: 0 } });
  });

  return api;
}
