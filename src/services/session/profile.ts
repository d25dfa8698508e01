import { Common } from "@/common";
import { get } from "../api/client";
import type { Reply, RequestFailure, RequestOptions } from "../http";
import { isYes } from "../values";
import type { PersonRecord } from "./person";
import { PIN_LENGTH, setPinLocal } from "./pin";

/** How often she has changed her PIN. A record from before that comes late, and would bring the old one back. */
let pinChanges = 0;

/**
 * The signed-in person as the city knows her, with the PIN that it holds for her. Nothing, when she can't be had now, or
 * isn't signed in any more; nobody is asked or told.
 */
export async function getProfile(options?: RequestOptions): Promise<PersonRecord | undefined> {
  const user = Common.user_id;
  const changes = pinChanges;
  if (!Common.key) return;
  const query = { parent_person_full_name: 1, need_pin: 1 };
  const ask = (): Promise<Reply | undefined> =>
    get("/cards/person", { session: true, query, isQuiet: true, ...options }).catch(
      ({ why }: RequestFailure) =>
        // Without a network nothing is sent, and she is asked for when there is one again.
        why === "offline" && !options?.once && Common.user_id === user ? ask() : undefined,
    );
  const person = (await ask())?.data?.person;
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
