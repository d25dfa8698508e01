import { randomBytes } from "node:crypto";
import { readFileSync } from "node:fs";
import { type Context, Hono } from "hono";
import { HTTPException } from "hono/http-exception";
import { DateTime } from "luxon";
import { toString as drawCode } from "qrcode";

export interface Resident {
  email: string;
  password: string;
  /** The account has an address and a password, and nothing else yet. */
  isUnfinished?: boolean;
  /** The fields that the profile request gives; -1 as `card_status` while there is no resident behind the account. */
  person: Record<string, unknown> & { person_id: number; firstname: string; pin: string };
  /** The days for which the transport ticket is valid, counted from today. */
  ticket?: [from: number, to: number];
}

const photo = readFileSync("assets/pictures/avatar/unknown.png").toString("base64");

const household = { address_street: "Bursztynowa", address_nr: "12", address_apartment_nr: "4" };
const town = { address_postcode: "81-034", address_city: "Morvik" };

const residents = (): Resident[] => [
  {
    email: "anna@morvik.example",
    password: "Latarnia7",
    ticket: [-10, 355],
    person: {
      person_id: 1001,
      id: 1001,
      firstname: "Anna",
      lastname: "Wilk",
      pesel: "84051232849",
      email: "anna@morvik.example",
      phone: "600100200",
      ...household,
      ...town,
      card_status: 4,
      card_info: {
        id: 501,
        card_id: "0001 2345 6789",
        card_state: 4,
        card_state_name: "Wydana",
        card_photo: photo,
        card_owner_name: "Anna Wilk",
        date_of_validity: DateTime.now().plus({ years: 2 }).toFormat("yyyy-MM-dd"),
      },
      has_account: 1,
      is_primary: 1,
      is_child: 0,
      is_student: 0,
      is_student_librus: 1,
      pin: "",
    },
  },
  {
    email: "piotr@morvik.example",
    password: "Latarnia7",
    person: {
      person_id: 1002,
      id: 1002,
      firstname: "Piotr",
      lastname: "Maj",
      pesel: "79110345718",
      email: "piotr@morvik.example",
      phone: "600300400",
      address_street: "Rybacka",
      address_nr: "3",
      ...town,
      card_status: 0,
      is_primary: 1,
      is_student: 0,
      is_student_librus: 0,
      pin: "2468",
    },
  },
  {
    email: "olena@morvik.example",
    password: "Latarnia7",
    person: {
      person_id: 0,
      firstname: "",
      email: "olena@morvik.example",
      card_status: -1,
      is_student: 0,
      pin: "",
    },
  },
  {
    email: "ivan@morvik.example",
    password: "Latarnia7",
    isUnfinished: true,
    person: { person_id: 0, firstname: "", email: "ivan@morvik.example", card_status: -1, pin: "" },
  },
];

export const WEAK_PASSWORD =
  "Hasło jest zbyt słabe. Musi zawierać min. 8 znaków, jedną dużą literę, jedną małą i jedną liczbę oraz znak specjalny";

export const isStrong = (password: string) =>
  password.length >= 8 && [/\p{Lu}/u, /\p{Ll}/u, /\d/, /[^\p{L}\d]/u].every((sign) => sign.test(password));

/** Accounts, sessions, and what belongs to one person. */
export class People {
  readonly residents = residents();
  /** What the city has sent by e-mail. */
  readonly letters: { to: string; text: string; code?: string }[] = [];
  private readonly sessions = new Map<string, Resident>();

  find = (email: string | undefined) => this.residents.find((one) => one.email === email);

  /** Starts a session; gives what the phone stores of it. */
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

  /** The person behind a request. Anybody else is told that the session has ended. */
  of(c: Context): Resident {
    const resident = this.sessions.get(c.req.header("Authorization")?.replace("Bearer ", "") ?? "");
    if (!resident) throw new HTTPException(200, { res: Response.json({ session_status: "-1" }) });
    return resident;
  }

  routes() {
    const api = new Hono();
    api.get("/logout", (c) => c.json({ status: "ok" }));
    api.get("/cards/person", (c) => c.json({ person: this.of(c).person }));
    api.get("/users/setpin", (c) => this.changePin(c, c.req.query("pin_old"), c.req.query("pin_new") ?? ""));
    api.get("/users/removepin", (c) => this.changePin(c, c.req.query("pin"), ""));
    api.get("/cards/jtr_ticket_qr_code_detailed_svg", async (c) => {
      const { ticket, person } = this.of(c);
      if (!ticket) return c.json({ jtr_ticket: false });
      const [valid_from, valid_to] = ticket.map((days) =>
        DateTime.utc().startOf("day").plus({ days }).toFormat("yyyy-MM-dd HH:mm:ss"),
      );
      const code = await drawCode(`MORVIK-${person.person_id}-${valid_to}`, { type: "svg" });
      const data = [{ id: 1, name: "Bilet mieszkańca", zone: "Morvik", valid_from, valid_to }];
      return c.json({ jtr_ticket: { code: Buffer.from(code).toString("base64"), data } });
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

/** How the city's server says no: with one text, or with a text for each field. */
export const refusal = (c: Context, content: string | Record<string, string | string[]>) =>
  c.json({ message: { type: "error", content } }, 400);
