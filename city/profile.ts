import { type Context, Hono } from "hono";
import { DateTime } from "luxon";
import { isStrong, type People, refusal, WEAK_PASSWORD } from "./people";

/** What a resident changes about themselves: address, password, interests; and what they have agreed to. */
export function profile(people: People) {
  const api = new Hono();
  /** By the person's number. */
  const interests = new Map<number, { ids: string; agreement: number }>();

  /** Who has no card hasn't been asked for much yet. */
  const consents = (offers: number, hasCard: boolean) => {
    const date = DateTime.now().minus({ months: 7 }).toFormat("dd.MM.yyyy HH:mm");
    const given = { state: 1, date };
    return {
      assistant: [hasCard ? given : { state: 0, date: "" }, given, { state: 0, date: "" }],
      application: [given, given, { state: offers, date }],
    };
  };

  /** Everybody may see and change their own record, which a request needn't name, and those of their household. */
  const residentFor = (c: Context, id: string | undefined) => {
    const own = people.of(c);
    if (!id) return own;
    const { person_id } = own.person;
    const resident = people.residents.find(({ person }) => person.person_id === Number(id));
    if (!resident || ![resident.person.person_id, resident.person.parent_person_id].includes(person_id))
      throw new Error(`${person_id} may not change ${id}`);
    return resident;
  };

  api.post("/cards/address", async (c) => {
    const fields = (await c.req.parseBody()) as Record<string, string>;
    const { person } = residentFor(c, fields.person_id);
    if (!/^\d\d-\d{3}$/.test(fields.address_postcode ?? ""))
      return c.json({ errors: { address_postcode: "Podany kod pocztowy jest nieprawidłowy" } });
    for (const name of [
      "address_street",
      "address_nr",
      "address_apartment_nr",
      "address_postcode",
      "address_city",
    ])
      person[name] = fields[name];
    if (fields.need_set_phone === "1") person.phone = fields.phone;
    return c.json({ status: "ok" });
  });

  api.post("/cards/password", async (c) => {
    const fields = (await c.req.parseBody()) as Record<string, string>;
    const resident = residentFor(c, fields.person_id);
    if (fields.old_password !== resident.password)
      return c.json({ errors: { password: "Incorrect current password" } });
    if (!isStrong(fields.new_password ?? "")) return refusal(c, WEAK_PASSWORD);
    resident.password = fields.new_password ?? "";
    const { key, token } = people.signIn(people.of(c).email);
    return c.json({ info: { key, token } });
  });

  api.get("/cards/person/interests", (c) => {
    const { person } = residentFor(c, c.req.query("person_id"));
    const { ids } = interests.get(person.person_id) ?? { ids: "6,12" };
    return c.json({ interests: { status: 0, interests: ids.split(",").filter(Boolean).map(Number) } });
  });
  api.post("/cards/person/interests", async (c) => {
    const fields = (await c.req.parseBody()) as Record<string, string>;
    const { person } = residentFor(c, fields.person_id);
    interests.set(person.person_id, {
      ids: fields.interests ?? "",
      agreement: Number(fields.agreement),
    });
    return c.json({ interests: { status: 0 } });
  });

  api.get("/cards/agreements", (c) => {
    const { person } = residentFor(c, c.req.query("person_id"));
    const agreement = interests.get(person.person_id)?.agreement ?? 0;
    return c.json({ agreements: { status: 0, agreements: consents(agreement, person.card_status === 4) } });
  });
  return api;
}
