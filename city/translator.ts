import { createCipheriv, createDecipheriv } from "node:crypto";
import { Hono } from "hono";
import { keys } from "@/common/keys";

/** Polish sounds and how Ukrainian writes them, the longer ones first. */
const sounds =
  "szcz щ dzi дзі sz ш cz ч ch х rz ж ia я ie є iu ю ja я je є ju ю a а ą о b б c ц ć ць d д e е ę е f ф g ґ h г i і j й " +
  "k к l л ł л m м n н ń нь o о ó у p п r р s с ś сь t т u у w в y и z з ź зь ż ж v в x кс q к";

const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
const words = sounds.split(" ");
const spelled = new Map<string, string>();
for (let place = 0; place < words.length; place += 2) {
  const [pl = "", ua = ""] = words.slice(place);
  spelled.set(pl, ua).set(capital(pl), capital(ua));
}
const polish = new RegExp([...spelled.keys()].join("|"), "g");
const back = new Map([...spelled].reverse().map(([pl, ua]) => [ua, pl]));

/** Instead of translating, the stand-in city writes a text in the letters of the other language. */
export const translate = (text: string, lang: string) =>
  text
    .split(/(<[^>]*>|&\w+;|https?:\S+)/)
    .map((part, index) => {
      if (index % 2) return part;
      if (lang === "pl") return Array.from(part, (letter) => back.get(letter) ?? letter).join("");
      return part.replace(polish, (sound) => spelled.get(sound) ?? sound);
    })
    .join("");

/** The machine translation. Texts are encrypted both ways. */
export function translator() {
  const api = new Hono();
  api.post("/translate", async (c) => {
    if (c.req.header("Authorization") !== `Bearer ${keys.translationToken}`) return c.json({}, 401);
    const { content, content2, lang } = (await c.req.parseBody()) as Record<string, string>;
    const key = keys.translationKey.slice(0, 16);
    const vector = content2 ?? "";
    const decipher = createDecipheriv("aes-128-cbc", key, vector);
    const text = decipher.update(content ?? "", "base64", "utf8") + decipher.final("utf8");
    const cipher = createCipheriv("aes-128-cbc", key, vector);
    const result = cipher.update(translate(text, lang ?? "pl"), "utf8", "base64") + cipher.final("base64");
    return c.json({ result });
  });
  return api;
}
