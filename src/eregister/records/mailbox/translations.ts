import { useSyncExternalStore } from "react";
import { useLang } from "@/services/context";
import { onSession } from "@/services/session";
import { translateTexts } from "@/services/translation";
import { Changes } from "@/ui/changes";
import { decoded, type Message } from "./messages";

interface Texts {
  subject?: string;
  body?: string;
}

/** By language and message. None is asked for twice; what has come back empty is. */
const translations = new Map<string, Texts>();
const changes = new Changes();
const nameOf = (lang: string, { Id }: Message) => `${lang} ${Id}`;

onSession("ends", () => translations.clear());

/** Messages come in Polish. One request translates all that are new. */
export async function translateMessages(lang: string, messages: readonly Message[]) {
  const unknown = messages.filter((message) => !translations.has(nameOf(lang, message)));
  if (lang === "pl" || unknown.length === 0) return;
  for (const message of unknown) translations.set(nameOf(lang, message), {});
  const texts = unknown.flatMap(({ Id, Subject, Body }) => [
    [`ms_${Id}`, decoded(Subject)],
    [`mb_${Id}`, decoded(Body)],
  ]);
  const found: Partial<Record<string, string>> = await translateTexts(lang, Object.fromEntries(texts));
  for (const message of unknown) {
    const [subject, body] = [found[`ms_${message.Id}`], found[`mb_${message.Id}`]];
    if (subject || body) translations.set(nameOf(lang, message), { subject, body });
    else translations.delete(nameOf(lang, message));
  }
  changes.announce();
}

/** A message's texts in the person's language, as far as they are translated. */
export function useTexts(message: Message): Required<Texts> {
  const { lang } = useLang();
  const texts = useSyncExternalStore(changes.subscribe, () => translations.get(nameOf(lang.title, message)));
  return {
    subject: texts?.subject ?? decoded(message.Subject),
    body: texts?.body ?? decoded(message.Body),
  };
}

/** Teachers read Polish. What has no translation goes out as it was typed. */
export async function inPolish(lang: string, { subject, body }: Required<Texts>): Promise<Required<Texts>> {
  if (lang === "pl") return { subject, body };
  const found = await translateTexts("pl", { ms_: subject, mb_: body }, lang);
  return { subject: found.ms_ ?? subject, body: found.mb_ ?? body };
}
