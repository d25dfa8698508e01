import type { Translator } from "@/i18n";
import { api } from "@/services/api";
import { ask, type Problem } from "@/services/ask";
import type { PersonRecord } from "@/services/session";
import { isSameId, isYes } from "@/services/values";
import type { Form } from "@/ui/form";
import type { FamilyMember } from "../../family/member";
import { formFor, isChild, type Member, type Passwords } from "./member";

const alerts = [
  "CARDS_SUBMIT_PERSON_NETWORK_FAILED_ERROR",
  "CARDS_SUBMIT_PERSON_NETWORK_UKNOWN_ERROR",
] as const;

/**
 * Registers the new member. Gives nothing when the city has her, else why not. A registration that wasn't confirmed may
 * have arrived: then the family's list says so, and nobody is registered twice.
 */
export async function register(
  t: Translator,
  form: Form<Member>,
  passwords: Passwords,
  person: PersonRecord,
): Promise<Problem | undefined> {
  const member = { ...form.values, ...form.read() };
  if (member.mayBeRegistered) {
    const { data, problem } = await askForFamily(t);
    if (problem) return problem;
    if (data.some(isSame(member))) return;
  }
  const { problem } = await ask(
    t,
    api.auth.registerFamilyMembers(formFor(member, passwords, person)),
    alerts,
    (reply) => reply || undefined,
  );
  if (problem?.why !== "in doubt") return problem;
  form.set({ mayBeRegistered: true });
  const { data } = await askForFamily(t);
  return data?.some(isSame(member)) ? undefined : problem;
}

/**
 * Invites whoever has this address. The family's list doesn't tell addresses, but an invitation that wasn't confirmed and
 * has gone out makes it longer.
 */
export async function invite(t: Translator, form: Form<Member>): Promise<Problem | undefined> {
  const { email } = form.read();
  const { mayBeInvited: earlier } = form.values;
  const { data: family, problem: gap } = await askForFamily(t);
  if (gap?.why === "signed out") return gap;
  const before = invitationsIn(family);
  if (earlier?.email === email && before > earlier.before) return;
  const { problem } = await ask(
    t,
    api.cards.welcomeAdult(email),
    ["CARDS_SUBMIT_PERSON_WELCOME_NETWORK_FAILED_ERROR", "CARDS_SUBMIT_PERSON_WELCOME_NETWORK_UKNOWN_ERROR"],
    ({ info }) => Number(info?.status) === 0 || undefined,
  );
  if (problem?.why !== "in doubt" || !family) return problem;
  form.set({ mayBeInvited: { email, before } });
  const { data: now } = await askForFamily(t);
  return invitationsIn(now) > before ? undefined : problem;
}

const invitationsIn = (family: readonly FamilyMember[] = []) =>
  family.filter(({ unconfirmed, declined }) => isYes(unconfirmed) && !declined).length;

const askForFamily = (t: Translator) =>
  ask(
    t,
    api.cards.getFamilyMembers({ needInvites: true }, { once: true }),
    alerts,
    ({ persons }: { persons?: FamilyMember[] }) => persons,
  );

/** The list has the numbers of invited adults, but not those of children. */
const isSame = (member: Member) => (other: FamilyMember) => {
  if (isYes(other.is_child) !== isChild(member)) return false;
  if (!isChild(member)) return isSameId(other.pesel, member.pesel) && !other.declined;
  return nameOf(other.firstname, other.lastname) === nameOf(member.name, member.lastname);
};

const nameOf = (...names: string[]) => names.join(" ").toLowerCase();
