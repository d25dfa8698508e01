import { randomInt } from "node:crypto";
import { type Context, Hono } from "hono";
import { isStrong, type People, refusal, WEAK_PASSWORD } from "./people";

const WRONG_PASSWORD =
  "Uwierzytelnianie nie powiodło się, sprawdź czy wprowadzone hasło jest poprawne i spróbuj ponownie.";

/** Signing in, confirming the password, and setting a new one with a code from an e-mail. */
export function signIn(people: People) {
  const codes = new Map<string, string>();
  const api = new Hono();

  const fields = async (c: Context) => (await c.req.parseBody()) as Record<string, string | undefined>;

  api.post("/login", async (c) => {
    const { email, password, ttl } = await fields(c);
    if (ttl !== "31536000") throw new Error("A session without a length");
    const resident = people.find(email);
    if (!resident || resident.password !== password) return refusal(c, WRONG_PASSWORD);
    if (resident.isUnfinished) return c.json({ need_person: true });
    return c.json(people.signIn(resident.email));
  });

  api.post("/check_password", async (c) => {
    const { password } = await fields(c);
    if (people.of(c).password === password) return c.json({ status: "ok" });
    return refusal(c, { password: [WRONG_PASSWORD] });
  });

  // The answer is the same with and without an account, so that it doesn't reveal which addresses have one.
  api.post("/users/reset", async (c) => {
    const resident = people.find((await fields(c)).email);
    if (resident) {
      const code = String(randomInt(1e8)).padStart(8, "0");
      codes.set(resident.email, code);
      people.letters.push({ to: resident.email, text: `Kod PIN do ustawienia nowego hasła: ${code}`, code });
    }
    return c.json({ status: "ok" });
  });

  api.post("/users/resetcomplete", async (c) => {
    const { email, password = "", repeat_password, pin } = await fields(c);
    const resident = people.find(email);
    if (!resident || !pin || codes.get(resident.email) !== pin)
      return refusal(c, { pin: ["Kod PIN jest nieprawidłowy"] });
    if (password !== repeat_password)
      return refusal(c, { repeat_password: "Podane hasła nie są takie same" });
    if (!isStrong(password)) return refusal(c, { password: [WEAK_PASSWORD] });
    codes.delete(resident.email);
    resident.password = password;
    return c.json({ status: "ok" });
  });

  return api;
}
