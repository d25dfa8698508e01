import { Hono } from "hono";
import { DateTime } from "luxon";
import type { PickupPermission } from "@/children/permission";
import { type People, refusal } from "./people";
import { isPesel } from "./registration";

const DAY = "yyyy-MM-dd";
const today = () => DateTime.now().startOf("day");
const isWeekend = (day: DateTime) => day.weekday > 5;

/** Days of the year on which the kindergarten is closed. */
const CLOSED = ["01-01", "01-06", "05-01", "05-03", "08-15", "11-01", "11-11", "12-24", "12-25", "12-26"];

/** The day that lies so many weekdays before today. */
function weekdayBefore(days: number) {
  let day = today();
  for (let left = days; left > 0; left -= isWeekend(day) ? 0 : 1) day = day.minus({ days: 1 });
  while (isWeekend(day)) day = day.minus({ days: 1 });
  return day.toFormat(DAY);
}

/** The kindergarten's data about a child, by the person's id. */
export class Kindergarten {
  /** The days on which a child is away, and whether there is a reason for it. */
  readonly absences = new Map<number, Map<string, boolean>>([
    [
      1006,
      new Map([
        [weekdayBefore(2), true],
        [weekdayBefore(9), false],
      ]),
    ],
  ]);
  readonly permissions = new Map<number, PickupPermission[]>([
    [
      1006,
      [
        {
          id: 71,
          firstname: "Marek",
          lastname: "Wilk",
          pesel: "82020741376",
          date: weekdayBefore(80),
          state: 1,
        },
        {
          id: 72,
          firstname: "Olga",
          lastname: "Sowa",
          pesel: "91071512348",
          date: weekdayBefore(30),
          state: 2,
        },
      ],
    ],
  ]);
  private lastPermission = 72;

  constructor(private readonly people: People) {}

  private absencesOf(child: number) {
    const days = this.absences.get(child) ?? new Map<string, boolean>();
    this.absences.set(child, days);
    return days;
  }

  /** A child is brought in the morning and fetched in the afternoon of each past day. */
  private eventsOf(child: number, month: DateTime) {
    const away = this.absencesOf(child);
    return Array.from({ length: month.daysInMonth ?? 0 }, (_, place) => month.plus({ days: place }))
      .filter((day) => day < today() && !isWeekend(day) && !away.has(day.toFormat(DAY)))
      .flatMap((day) => {
        const date = day.toFormat("dd.MM.yyyy");
        const isLate = day.day % 4 === 0;
        return [
          {
            date: `${date} 07:${10 + (day.day % 40)}`,
            event_name: "przyprowadzenie dziecka",
            person_name: "Anna Wilk",
          },
          {
            date: `${date} ${isLate ? 16 : 15}:${10 + (day.day % 45)}`,
            event_name: "odebranie dziecka",
            person_name: "Marek Wilk",
            fee_detailed: { food: "11.50", ...(isLate && { service: 1.3 }) },
          },
        ];
      });
  }

  routes() {
    const api = new Hono();

    api.get("/kindergarten/days", (c) => {
      const { person } = this.people.member(c, c.req.query("person_id"));
      const { year } = today();
      return c.json({
        days: {
          selected: [...this.absencesOf(person.person_id)].map(([day, hasReason]) => ({
            day,
            is_justified: hasReason ? "1" : "0",
          })),
          disabled: [year, year + 1].flatMap((one) => CLOSED.map((day) => `${one}-${day}`)),
        },
      });
    });

    api.post("/kindergarten/day", async (c) => {
      const { person_id, date = "" } = (await c.req.parseBody()) as Record<string, string>;
      const day = DateTime.fromFormat(date, DAY);
      if (!day.isValid || day < today() || isWeekend(day))
        throw new Error(`No absence can be reported for ${date}`);
      const days = this.absencesOf(this.people.member(c, person_id).person.person_id);
      if (!days.delete(date)) days.set(date, true);
      return c.json({ day: { status: 0 } });
    });

    api.get("/kindergarten/permissions", (c) => {
      const { person } = this.people.member(c, c.req.query("child_id"));
      return c.json({ permissions: this.permissions.get(person.person_id) ?? [] });
    });

    api.post("/kindergarten/permissions", async (c) => {
      const fields = (await c.req.parseBody()) as Record<string, string>;
      const { firstname = "", lastname = "", pesel = "", card_number = "" } = fields;
      const { person } = this.people.member(c, fields.child_id);
      if (!this.people.of(c).person.is_primary) return c.json({ permission: { status: -1 } });
      const errors = {
        ...(!isPesel(pesel) && { pesel: "Podany numer pesel jest nieprawidłowy" }),
        ...(!/^\d{8,}$/.test(card_number.replaceAll(" ", "")) && { card_number: "Nieprawidłowe dane." }),
      };
      if (Object.keys(errors).length > 0) return refusal(c, errors);
      const permission = {
        id: ++this.lastPermission,
        firstname,
        lastname,
        pesel,
        date: today().toFormat(DAY),
        state: 0,
      };
      this.permissions.set(person.person_id, [...(this.permissions.get(person.person_id) ?? []), permission]);
      return c.json({ permission: { status: 0 } });
    });

    api.get("/kindergarten/deletepermissions", (c) => {
      const { person } = this.people.member(c, c.req.query("child_id"));
      const before = this.permissions.get(person.person_id) ?? [];
      const after = before.filter(({ id }) => String(id) !== c.req.query("permission_id"));
      if (after.length === before.length) return refusal(c, "Nie znaleziono upoważnienia");
      this.permissions.set(person.person_id, after);
      return c.json({ permission: { status: 0 } });
    });

    api.get("/kindergarten/events", (c) => {
      const { person } = this.people.member(c, c.req.query("child_id"));
      const month = DateTime.fromFormat(`${c.req.query("year")}-${c.req.query("month")}`, "yyyy-MM");
      if (!month.isValid) throw new Error("A month that doesn't exist");
      return c.json({ info: { events: this.eventsOf(person.person_id, month) } });
    });

    return api;
  }
}
