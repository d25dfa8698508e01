import { type Context, Hono } from "hono";
import { DateTime } from "luxon";
import { isStrong, type People, type Resident, refusal, WEAK_PASSWORD } from "./people";

const CANCELLED = 6;
const now = () => DateTime.now().toFormat("yyyy-MM-dd HH:mm");

/** The members of a family, and the holder's decisions about them. */
export function family(people: People) {
  const api = new Hono();
  const form = async (c: Context) => (await c.req.parseBody()) as Record<string, string>;
  const done = { status: 0 };

  /** An open invitation, by its code. */
  const invitation = async (c: Context) => {
    const { hash } = await form(c);
    return people
      .household(people.of(c))
      .find(({ person }) => person.unconfirmed && person.hash === hash && !person.declined);
  };
  const unknown = (c: Context) => refusal(c, "Nie znaleziono zaproszenia");

  api.post("/users/cancelinvitation", async (c) => {
    const invited = await invitation(c);
    if (!invited) return unknown(c);
    Object.assign(invited.person, { declined: now(), can_resend_email: 0 });
    return c.json({ ...done, declined_at: invited.person.declined });
  });
  api.post("/users/resendinvitation", async (c) => {
    const invited = await invitation(c);
    if (!invited?.person.can_resend_email) return unknown(c);
    Object.assign(invited.person, { email_date: now(), can_resend_email: 0 });
    people.letters.push({ to: invited.email, text: "Czy dołączysz do konta rodzinnego?" });
    return c.json({ ...done, resent_at: invited.person.email_date });
  });

  const setFree = ({ person }: Resident) =>
    Object.assign(person, { parent_person_id: 0, parent_person_full_name: "", is_primary: 1 });

  api.post("/cards/resignfamily", (c) => {
    const resident = people.of(c);
    if (!resident.person.parent_person_id || resident.person.is_child)
      return refusal(c, "Nie należysz do konta rodzinnego innej osoby");
    setFree(resident);
    return c.json(done);
  });
  api.post("/cards/detach", async (c) => {
    const member = people.inCareOf(c, (await form(c)).person_id);
    if (member === people.of(c) || member.person.is_child)
      throw new Error("Only another adult can be detached");
    setFree(member);
    return c.json(done);
  });

  api.post("/cards/cancel", async (c) => {
    const { person_id, request_id } = await form(c);
    const { person } = people.inCareOf(c, person_id);
    const { card_info: card, last_card_state: state } = person;
    if (String(person.last_request_id) !== request_id || !state || state > 4)
      return refusal(c, "Nie można anulować tego wniosku");
    const isCurrent = String(card?.id) === request_id;
    Object.assign(person, { last_card_state: CANCELLED, renew_in_progress: 0, can_renew: 0 });
    if (isCurrent)
      Object.assign(person, {
        card_info: { ...card, card_state: CANCELLED, card_state_name: undefined },
        card_status: CANCELLED,
        last_any_state_card_state: CANCELLED,
        has_any_active_cards: 0,
      });
    return c.json(done);
  });

  api.post("/cards/makechildacc", async (c) => {
    const { person_id, email = "", password = "" } = await form(c);
    const child = people.inCareOf(c, person_id);
    if (!child.person.is_child || child.person.has_account) return refusal(c, "Ta osoba ma już konto");
    if (people.find(email))
      return refusal(c, { email: "Nie można wykorzystać tego samego adresu e-mail dla kilku osób." });
    if (!isStrong(password)) return refusal(c, { password: WEAK_PASSWORD });
    Object.assign(child, { email, password });
    Object.assign(child.person, { email, has_account: 1 });
    return c.json(done);
  });
  return api;
}
