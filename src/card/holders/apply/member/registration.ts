import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { deliver, isDone, type Problem } from "@/services/ask";
import { from, number } from "@/services/replies";
import type { PersonRecord } from "@/services/session";
import { isSameId } from "@/services/values";
import type { Form } from "@/ui/form";
import type { FamilyMember } from "../../family/member";
import { askForFamily } from "../../family/queries";
import { formFor, isChild, type Member } from "./member";

/** Registers the new member. Gives the problem, or nothing once the city has the member. */
export async function register(
  t: Translator,
  form: Form<Member>,
  person: PersonRecord,
): Promise<Problem | undefined> {
  const member = form.values;
  const { problem } = await deliver(t, {
    what: ["CardSubmitPerson", member.pesel, member.name, member.lastname].join(" "),
    send: () => api.auth.registerFamilyMembers(formFor(member, person)),
    alerts: ["CARDS_SUBMIT_PERSON_NETWORK_FAILED_ERROR", "CARDS_SUBMIT_PERSON_NETWORK_UKNOWN_ERROR"],
    async find(options) {
      const { data: family } = await askForFamily(t, options);
      return family && (family.find(isSame(member)) ?? null);
    },
  });
  return problem;
}

/**
 * Invites this e-mail address. The family's list doesn't tell addresses, so an invitation that wasn't there before
 * counts as the one that was sent.
 */
export async function invite(t: Translator, form: Form<Member>): Promise<Problem | undefined> {
  const { email, invited } = form.values;
  if (invited.email !== email || !invited.before) {
    const { data: family, problem } = await askForFamily(t, { once: true });
    if (problem?.why === "signed out") return problem;
    form.set({ invited: { email, before: family?.map(({ hash }) => hash) } });
  }
  const { before } = form.values.invited;
  const { problem } = await deliver(t, {
    what: `Invitation ${email}`,
    send: () => api.cards.welcomeAdult(email),
    alerts: [
      "CARDS_SUBMIT_PERSON_WELCOME_NETWORK_FAILED_ERROR",
      "CARDS_SUBMIT_PERSON_WELCOME_NETWORK_UKNOWN_ERROR",
    ],
    read: from({ info: { status: number } }, ({ info }) => isDone(info.status)),
    async find(options) {
      const { data: family } = await askForFamily(t, options);
      return before && family && (family.some(({ hash }) => hash && !before.includes(hash)) || null);
    },
  });
  return problem;
}

/** The list has the PESEL numbers of invited adults, but not those of children. */
const isSame = (member: Member) => (other: FamilyMember) => {
  if (other.is_child !== isChild(member)) return false;
  if (!isChild(member)) return isSameId(other.pesel, member.pesel) && !other.declined;
  return nameOf(other.firstname, other.lastname) === nameOf(member.name, member.lastname);
};

const nameOf = (...names: string[]) => names.join(" ").toLowerCase();
