/*
 * Handles the forms with which personal data are read and changed. A posted `person_id` goes
 * through `people.inCareOf`, and the changes are made in place on what it returns. The postcode
 * and the passwords are checked before anything is written.
 */
import { Hono } from "hono";
import { accept } from "./household";
import { isStrong, type People, refusal, WEAK_PASSWORD } from "./people";

/** Changes of a resident's own data: address, password, interests. */
export function profile(people: People) {
  const api = new Hono();

  api.post("/cards/address", async (c) => {
    const fields = (await c.req.parseBody()) as Record<string, string>;
    const { person } = people.inCareOf(c, fields.person_id);
    if (!/^\d\d-\d{3}$/.test(fields.address_postcode ?? ""))
      return c.json({ errors: { address_postcode: "Podany kod pocztowy jest nieprawidłowy" } });
    // Copies just these five names, so other fields of the form cannot reach the record here.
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
    const resident = people.inCareOf(c, fields.person_id);
    if (fields.old_password !== resident.password)
      return c.json({ errors: { password: "Incorrect current password" } });
    if (!isStrong(fields.new_password ?? "")) return refusal(c, WEAK_PASSWORD);
    resident.password = fields.new_password ?? "";
    // Signs in after the new password is stored, and hands the resulting key and token to the
    // client.
    const { key, token } = people.signIn(people.of(c).email);
    return c.json({ info: { key, token } });
  });

  api.get("/cards/person/interests", (c) => {
    const { interests = "6,12" } = people.member(c, c.req.query("person_id"));
    // `filter(Boolean)` drops empty pieces, which `Number` would turn into 0: an empty text gives
    // an empty list, `6,12` gives 6 and 12.
    return c.json({ interests: { status: 0, interests: interests.split(",").filter(Boolean).map(Number) } });
  });
  api.post("/cards/person/interests", async (c) => {
    const fields = (await c.req.parseBody()) as Record<string, string>;
    const resident = people.inCareOf(c, fields.person_id);
    resident.interests = fields.interests;
    accept(resident, "application 2", fields.agreement === "1");
    return c.json({ interests: { status: 0 } });
  });
  return api;
}
