import { Common, settings } from "@/common";
import { formEncoded, httpGet, type RequestOptions, type Result, replyData } from "../http";
import { isYes } from "../values";
import type { PersonRecord } from "./person";
import { PIN_LENGTH, setPinLocal } from "./pin";

/** Parameters of a request that needs the session: the HTTP layer turns the key into the bearer token. */
export const forSession = (parameters: Record<string, string | number>) =>
  formEncoded({ force_key: Common.key, ...parameters, debug: Common.debugSrv });

/** How often she has changed her PIN. A record from before that comes late, and would bring the old one back. */
let pinChanges = 0;

/**
 * The signed-in person as the city knows her, with the PIN that it holds for her. Nothing, when she can't be had now, or
 * isn't signed in any more; nobody is asked or told.
 */
export async function getProfile(options: RequestOptions = {}): Promise<PersonRecord | undefined> {
  const user = Common.user_id;
  const changes = pinChanges;
  if (!Common.key) return;
  const request = `/cards/person?${forSession({ parent_person_full_name: 1, need_pin: 1 })}`;
  let result: Result;
  // Without a network nothing is sent, and she is asked for when there is one again.
  do
    result = await httpGet(settings.api + request, false, Common.networkRetries, false, false, options).catch(
      () => "timeout" as const,
    );
  while (result === false && Common.user_id === user && !options.once);
  const person = replyData(result)?.person;
  if (!person || Common.user_id !== user) return;
  const isTold = person.pin !== undefined && changes === pinChanges;
  // As a number it would open no lock, and has lost its first zeros.
  const pin = isTold ? person.pin && String(person.pin).padStart(PIN_LENGTH, "0") : Common.pin || "";
  setPinLocal(pin);
  return { ...person, pin, is_student: isYes(person.is_student) };
}

/** The city has another PIN of hers now. */
export function holdPin(pin: string | false | undefined) {
  pinChanges += 1;
  setPinLocal(pin);
}
