import { randomBytes } from "node:crypto";
import { type Context, Hono } from "hono";
import { HTTPException } from "hono/http-exception";
import { type Resident, residents } from "./data/residents";
import { ticketsOf } from "./tickets";

export type { Resident };

export const WEAK_PASSWORD =
  "Hasło jest zbyt słabe. Musi zawierać min. 8 znaków, jedną dużą literę, jedną małą i jedną liczbę oraz znak specjalny";

export const isStrong = (password: string) =>
  password.length >= 8 && [/\p{Lu}/u, /\p{Ll}/u, /\d/, /[^\p{L}\d]/u].every((sign) => sign.test(password));

const tokenOf = (c: Context) => c.req.header("Authorization")?.replace("Bearer ", "") ?? "";

/** Accounts and sessions. */
export class People {
  readonly residents = residents();
  /** The e-mails that the city has sent. */
  readonly letters: { to: string; text: string; code?: string }[] = [];
  private readonly sessions = new Map<string, Resident>();

  find = (email: string | undefined) => this.residents.find((one) => email && one.email === email);

  /** Starts a session, and gives the values that the phone stores. */
  signIn(email: string) {
    const resident = this.find(email);
    if (!resident) throw new Error(`Nobody has the address ${email}`);
    const token = randomBytes(16).toString("hex");
    this.sessions.set(token, resident);
    return { key: randomBytes(8).toString("hex"), token, user_id: String(resident.person.person_id) };
  }

  endSessions() {
    this.sessions.clear();
  }

  /** The signed-in person behind a request. Without one, the reply says that the session has ended. */
  of(c: Context): Resident {
    const resident = this.sessions.get(tokenOf(c));
    if (!resident) throw new HTTPException(200, { res: Response.json({ session_status: "-1" }) });
    return resident;
  }

  /** The resident's household, including the resident; empty while there is no resident record. */
  household(resident: Resident): Resident[] {
    const headOf = ({ person }: Resident) => person.parent_person_id || person.person_id;
    return this.residents.filter((one) => headOf(one) && headOf(one) === headOf(resident));
  }

  /** The person with this id, if the signed-in person may see them; by default the signed-in person. */
  member(c: Context, id: string | undefined): Resident {
    const own = this.of(c);
    if (!Number(id)) return own;
    const member = this.household(own).find(({ person }) => person.person_id === Number(id));
    if (!member) throw new Error(`${own.person.person_id} may not see ${id}`);
    return member;
  }

  /** The same, if the signed-in person may change the record: their own, or one that they have registered. */
  inCareOf(c: Context, id: string | undefined): Resident {
    const { person_id } = this.of(c).person;
    const resident = this.member(c, id);
    const { person } = resident;
    if (![person.person_id, person.parent_person_id].includes(person_id))
      throw new Error(`${person_id} may not change ${id}`);
    return resident;
  }

  routes() {
    const api = new Hono();
    api.get("/logout", (c) => {
      this.sessions.delete(tokenOf(c));
      return c.json({ status: "ok" });
    });
    api.get("/users/setpin", (c) => this.changePin(c, c.req.query("pin_old"), c.req.query("pin_new") ?? ""));
    api.get("/users/removepin", (c) => this.changePin(c, c.req.query("pin"), ""));
    api.get("/cards/jtr_ticket_qr_code_detailed_svg", async (c) => {
      const { hasTickets, person } = this.of(c);
      return c.json({ jtr_ticket: hasTickets ? await ticketsOf(person.person_id) : false });
    });
    return api;
  }

  private changePin(c: Context, old: string | undefined, pin: string) {
    const { person } = this.of(c);
    if ((old ?? "") !== person.pin) return refusal(c, "Podany numer PIN jest nieprawidłowy");
    person.pin = pin;
    return c.json({ status: "ok" });
  }
}

/** The server's refusal: one text, or a text for each field. */
export const refusal = (c: Context, content: string | string[] | Record<string, string | string[]>) =>
  c.json({ message: { type: "error", content } }, 400);
