import { Common } from "@/common";
import { get } from "../api/client";
import type { Reply, RequestFailure, RequestOptions } from "../http";
import { readReply } from "../replies";
import { type PersonRecord, readPerson } from "./person";
import { setPinLocal } from "./pin";

/**
 * Counts the changes of the PIN. A record requested before a change may come after it, and must not bring the old PIN
 * back.
 */
let pinChanges = 0;

/**
 * Loads the signed-in user's record, and takes over the PIN in it. Gives nothing if that fails or the user has changed
 * meanwhile; shows no message.
 */
export async function getProfile(options?: RequestOptions): Promise<PersonRecord | undefined> {
  const user = Common.user_id;
  const changes = pinChanges;
  if (!Common.key) return;
  const query = { parent_person_full_name: 1, need_pin: 1 };
  const ask = (): Promise<Reply | undefined> =>
    get("/cards/person", { session: true, query, isQuiet: true, ...options }).catch(
      ({ why }: RequestFailure) =>
        // Offline, it is asked again as soon as there is a network.
        why === "offline" && !options?.once && Common.user_id === user ? ask() : undefined,
    );
  const reply = await ask();
  const person = reply && readReply(reply, readPerson);
  if (!person || Common.user_id !== user) return;
  const pin = (changes === pinChanges ? person.pin : undefined) ?? (Common.pin || "");
  setPinLocal(pin);
  return { ...person, pin, is_student: Boolean(person.is_student) };
}

/** Stores a PIN that the city has just accepted. */
export function storeAcceptedPin(pin: string | false | undefined) {
  pinChanges += 1;
  setPinLocal(pin);
}
