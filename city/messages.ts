import { type Context, Hono } from "hono";
import { type People, refusal } from "./people";

type Fields = Record<string, string | undefined>;

/** Messages to the city, and bug reports about the app. */
export function messages(people: People) {
  const api = new Hono();

  /** A request with a token needs a valid session. */
  const read = async (c: Context) => {
    if (c.req.header("Authorization")) people.of(c);
    const fields = (await c.req.parseBody()) as Fields;
    const errors = Object.entries({
      email: !/^\S+@\S+\.\S+$/.test(fields.email ?? "") && "Podaj poprawny adres e-mail",
      text: (fields.text ?? "").length < 10 && "Wiadomość jest za krótka",
      set_agreement_v2: fields.set_agreement_v2 !== "true" && "Brakuje zgody",
    }).filter(([, error]) => error);
    return { fields, errors: errors.length > 0 && (Object.fromEntries(errors) as Record<string, string>) };
  };

  api.post("/guest/contact", async (c) => {
    const { fields, errors } = await read(c);
    if (errors) return refusal(c, errors);
    if (!fields.name || !fields.subject) throw new Error("A letter without a sender or a subject");
    return c.json({ status: "ok" });
  });

  api.post("/bugreport/submit", async (c) => {
    const { fields, errors } = await read(c);
    if (errors) return refusal(c, errors);
    if (!["0", "1"].includes(fields.report_type ?? "")) throw new Error("A report of no known kind");
    return c.json({ status: "ok" });
  });

  return api;
}
