import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { type Doubt, deliver, isDone, type Problem, settle } from "@/services/ask";
import type { RequestOptions } from "@/services/http";
import { from, number } from "@/services/replies";
import type { PersonRecord } from "@/services/session";
import { isSameId } from "@/services/values";
import type { Form } from "@/ui/form";
import type { FamilyMember } from "../../family/member";
import { askForFamily } from "../../family/queries";
import { formFor, isChild, type Member } from "./member";

/** Without the password, which isn't kept, and the steps that led here. */
type Entered = Omit<Member, "way" | "password" | "passwordRepeat">;

const inquiry = (t: Translator) => ({
  what: "CardSubmitPerson",
  async find(options: RequestOptions, { sent }: Doubt<Entered>) {
    const { data: family } = await askForFamily(t, options);
    return family && (family.find(isSame(sent)) ?? null);
  },
});

/** Asks what became of the member whose registration is in doubt. */
export const settleMember = (t: Translator) => settle(t, inquiry(t));

/** Registers the new member. Gives the problem, or nothing once the city has the member. */
export async function register(
  t: Translator,
  form: Form<Member>,
  person: PersonRecord,
): Promise<Problem | undefined> {
  const { way, password, passwordRepeat, ...sent } = form.values;
  const { problem } = await deliver(t, {
    ...inquiry(t),
    sent,
    send: () => api.auth.registerFamilyMembers(formFor(form.values, person)),
    alerts: ["CARDS_SUBMIT_PERSON_NETWORK_FAILED_ERROR", "CARDS_SUBMIT_PERSON_NETWORK_UKNOWN_ERROR"],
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
const isSame = (member: Entered) => (other: FamilyMember) => {
  if (other.is_child !== isChild(member)) return false;
  if (!isChild(member)) return isSameId(other.pesel, member.pesel) && !other.declined;
  return nameOf(other.firstname, other.lastname) === nameOf(member.name, member.lastname);
};

const nameOf = (...names: string[]) => names.join(" ").toLowerCase();
