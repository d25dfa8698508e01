import { translateTexts } from "@/services/translation";
import { useTranslations } from "@/ui/answer/use-translations";
import { decoded, type Message } from "./messages";

interface Texts {
  subject: string;
  body: string;
}

/** The texts of a message in the user's language, as far as they are translated. */
export function useTexts(message: Message): Texts {
  const [subject, body] = [decoded(message.Subject), decoded(message.Body)];
  const read = useTranslations([subject, body]);
  return { subject: read(subject), body: read(body) };
}

/**
 * Translates a letter to Polish for the school. Texts without a translation are sent as they were typed. It throws if the
 * translation can't be asked for.
 */
export async function inPolish(lang: string, { subject, body }: Texts): Promise<Texts> {
  if (lang === "pl") return { subject, body };
  const found = await translateTexts("pl", { ms_: subject, mb_: body }, lang);
  return { subject: found.ms_ ?? subject, body: found.mb_ ?? body };
}
