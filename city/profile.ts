import { Hono } from "hono";
import { DateTime } from "luxon";
import { isStrong, type People, refusal, WEAK_PASSWORD } from "./people";

/** What a resident changes about themselves: address, password, interests; and what they have agreed to. */
export function profile(people: People) {
  const api = new Hono();
  /** By the person's number. */
  const interests = new Map<number, { ids: string; agreement: number }>();

  const consents = (offers: number) => {
    const date = DateTime.now().minus({ months: 7 }).toFormat("dd.MM.yyyy HH:mm");
    const given = { state: 1, date };
    return {
      assistant: [given, given, { state: 0, date: "" }],
      application: [given, given, { state: offers, date }],
    };
  };

  api.post("/cards/address", async (c) => {
    const { person } = people.of(c);
    const fields = (await c.req.parseBody()) as Record<string, string>;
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
    const resident = people.of(c);
    const fields = (await c.req.parseBody()) as Record<string, string>;
    if (fields.old_password !== resident.password)
      return c.json({ errors: { password: "Incorrect current password" } });
    if (!isStrong(fields.new_password ?? "")) return refusal(c, WEAK_PASSWORD);
    resident.password = fields.new_password ?? "";
    const { key, token } = people.signIn(resident.email);
    return c.json({ info: { key, token } });
  });

  api.get("/cards/person/interests", (c) => {
    people.of(c);
    const { ids } = interests.get(Number(c.req.query("person_id"))) ?? { ids: "6,12" };
    return c.json({ interests: { status: 0, interests: ids.split(",").filter(Boolean).map(Number) } });
  });
  api.post("/cards/person/interests", async (c) => {
    people.of(c);
    const fields = (await c.req.parseBody()) as Record<string, string>;
    interests.set(Number(fields.person_id), {
      ids: fields.interests ?? "",
      agreement: Number(fields.agreement),
    });
    return c.json({ interests: { status: 0 } });
  });

  api.get("/cards/agreements", (c) => {
    people.of(c);
    const agreement = interests.get(Number(c.req.query("person_id")))?.agreement ?? 0;
    return c.json({ agreements: { status: 0, agreements: consents(agreement) } });
  });
  return api;
}
