import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { isDone } from "@/services/ask";
import type { RequestOptions } from "@/services/http";
import { from, number } from "@/services/replies";
import type { PersonRecord } from "@/services/session";
import { isSameText } from "@/services/text";
import { type Id, isSameId } from "@/services/values";
import type { Form } from "@/ui/form";
import type { FamilyMember } from "../../family/member";
import { askForFamily } from "../../family/queries";
import { formFor, isChild, type Member, roadOf } from "./member";

/** For `deliver()`: looks for the new member in the family. `before` are those whom it had then. */
export const findMember =
  (t: Translator, form: Form<Member>) => async (options: RequestOptions, before?: readonly Id[]) => {
    const { data: family } = await askForFamily(t, options);
    if (!family) return;
    const member = form.values;
    if (roadOf(member) !== "invitation") return family.some(isSame(member)) || null;
    // The list doesn't tell addresses, so an invitation that wasn't there before counts as the one that was sent.
    return before && (family.some(({ id }) => !before.some((one) => isSameId(one, id))) || null);
  };

/** For `deliver()`. */
export const registrationOf = (member: Member, person: PersonRecord) => ({
  send: () => api.auth.registerFamilyMembers(formFor(member, person)),
  alerts: ["CARDS_SUBMIT_PERSON_NETWORK_FAILED_ERROR", "CARDS_SUBMIT_PERSON_NETWORK_UKNOWN_ERROR"] as const,
});

/** For `deliver()`: invites the e-mail address. */
export const invitationOf = ({ email }: Member, family: readonly FamilyMember[] | undefined) => ({
  clue: family?.map(({ id }) => id),
  send: () => api.cards.welcomeAdult(email),
  alerts: [
    "CARDS_SUBMIT_PERSON_WELCOME_NETWORK_FAILED_ERROR",
    "CARDS_SUBMIT_PERSON_WELCOME_NETWORK_UKNOWN_ERROR",
  ] as const,
  read: from({ info: { status: number } }, ({ info }) => isDone(info.status)),
});

/** The list has the PESEL numbers of adults until they have agreed, but not those of children. */
const isSame = (member: Member) => (other: FamilyMember) =>
  other.is_child === isChild(member) &&
  !other.declined &&
  (other.pesel
    ? isSameText(member.pesel, other.pesel)
    : isSameText(member.name + member.lastname, other.firstname + other.lastname));
