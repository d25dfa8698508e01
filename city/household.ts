import { Hono } from "hono";
import { DateTime } from "luxon";
import type { PersonRecord } from "@/services/session";
import { agreements } from "./data/agreements";
import { CARD_POINTS, type Resident } from "./data/residents";
import type { People } from "./people";
import type { Sent } from "./sent";

/** The numbers of the agreements, as folder and position. */
const numbers: Record<string, string> = { 12: "assistant 1", 30: "application 0" };

export function accept(resident: Resident, agreement: string, yes = true) {
  const { [agreement]: _, ...others } = resident.accepted ?? {};
  const date = DateTime.now().toFormat("dd.MM.yyyy HH:mm");
  resident.accepted = yes ? { ...others, [agreement]: date } : others;
}

/** A person's consents by folder, with or without the texts. */
const consentsOf = ({ accepted = {} }: Resident, withTexts: boolean) =>
  Object.fromEntries(
    Object.entries(agreements.pl).map(([folder, texts]) => [
      folder,
      texts.map((text, position) => {
        const date = accepted[`${folder} ${position}`];
        return { ...(withTexts && text), state: date ? 1 : 0, date: date ?? null };
      }),
    ]),
  );

/** The discounts that a person has used. Their Polish names are always included. */
const benefitsOf = ({ benefits = [] }: Resident, language = "pl") =>
  benefits.map(({ benefit_localized, ...others }) => ({
    ...others,
    ...(language !== "pl" && { benefit_localized }),
  }));

/** The rows of a family's list: its members and the invited people. */
const ROW = [
  ...["id", "is_child", "firstname", "lastname", "last_card_state", "can_renew"],
  ...["external_account", "kindergarten_group_name", "unconfirmed", "hash", "declined", "email_date"],
  ...["can_resend_email", "date_of_creation", "is_foreigner"],
];

/** Households, their cards and consents. */
export function household(people: People) {
  const api = new Hono();

  api.get("/cards/person", (c) => {
    const asks = (part: string) => c.req.query(part) === "1";
    const resident = people.member(c, c.req.query("person_id"));
    const { pin, parent_person_full_name, ...person } = resident.person;
    return c.json({
      person: {
        ...person,
        ...(asks("need_pin") && resident === people.of(c) && { pin }),
        ...(asks("parent_person_full_name") && { parent_person_full_name }),
        ...(asks("requests_history") && {
          requests_history: [person.card_info ?? [], resident.requests ?? []].flat(),
        }),
        ...(asks("benefits_history") && { benefits_history: benefitsOf(resident, c.req.query("lang")) }),
        ...(asks("agreements") && { agreements: consentsOf(resident, true) }),
      } satisfies Sent<PersonRecord>,
    });
  });

  // This list sends all numbers as texts, and only the fields that a row shows.
  api.get("/cards/familymembers", (c) => {
    const asks = (part: string) => c.req.query(part) === "1";
    const members = people
      .household(people.of(c))
      .filter(({ person }) => asks("need_invites") || !person.unconfirmed);
    const persons = members.map(({ person }) => {
      const { is_student_librus, card_info: card } = person;
      const texts = ROW.flatMap((name) => {
        const value = person[name];
        if (value === undefined) return [];
        return [[name, typeof value === "number" ? String(value) : value]];
      });
      return {
        ...Object.fromEntries(texts),
        ...(person.unconfirmed ? { pesel: person.pesel } : undefined),
        ...(card && {
          card_info: {
            card_state: card.card_state,
            card_id: card.card_id,
            first_name: card.first_name,
            last_name: card.last_name,
            ...(asks("need_photos") && { card_photo: card.card_photo }),
          },
        }),
        ...(asks("need_librus") && { is_student_librus }),
      };
    });
    return c.json({ persons });
  });

  api.get("/cards/points", (c) => c.json(CARD_POINTS));

  api.get("/cards/agreements", (c) => {
    const resident = people.member(c, c.req.query("person_id"));
    return c.json({
      agreements: { status: 0, agreements: consentsOf(resident, c.req.query("only_flags") !== "1") },
    });
  });
  api.post("/cards/agreement", async (c) => {
    const { id = "", person_id } = (await c.req.parseBody()) as Record<string, string>;
    const agreement = numbers[id];
    if (!agreement) throw new Error(`There is no agreement ${id}`);
    accept(people.member(c, person_id), agreement);
    return c.json({ agreement: { status: 1 } });
  });

  return api;
}
