import { Common } from "@/common";
import type { AlertKey } from "@/i18n";
import { api } from "@/services/api";
import { ask, deliver, isDone } from "@/services/ask";
import { confirm } from "@/services/confirm";
import { useLang, useProfile } from "@/services/context";
import type { Reply, RequestOptions } from "@/services/http";
import { from, number, type Read, record, text } from "@/services/replies";
import { readPerson } from "@/services/session";
import { type Id, isSameId } from "@/services/values";
import { useScreen } from "@/ui/screen/use-screen";
import { ENDED, isOnlyRequest, withoutRequest } from "./card";
import type { FamilyMember } from "./member";
import { askForFamily, forgetFamily, renewFamily, useChangeMember } from "./queries";

/** The part of its messages' names that stands for the action. */
type Act = "INVITATION_CANCEL" | "INVITATION_RESEND" | "REQUEST_CANCEL" | "DETACH" | "DETACH_YOURSELF";

const done = record({}, { status: number, declined_at: text, resent_at: text });
interface Done extends Read<typeof done> {}

interface Change {
  /** The id of the member, invitation or request. */
  subject?: Id;
  send: () => Promise<Reply>;
  /** Looks whether the city has done it, as `find` of `deliver` does. */
  find: (options: RequestOptions) => Promise<Done | null | undefined>;
  /** Shows the change before the city sends the family anew. */
  show: (change: Done) => void;
  /** The message when it is done, if it isn't the one with the action's name. */
  success?: AlertKey;
}

/**
 * What the resident can do with the members of the family. The family shows a change as soon as the city has made
 * it; then a message confirms it.
 */
export function useChanges() {
  const { t } = useLang("alerts");
  const { changeProfile, reloadProfile } = useProfile();
  const changeMember = useChangeMember();
  const { name } = useScreen();

  const isSure = (act: Exclude<Act, "INVITATION_RESEND">) =>
    confirm(t.text(`CARDS_FAMILY_${act}_QUESTION_TITLE`), t.text(`CARDS_FAMILY_${act}_QUESTION`), name);

  const act = async (act: Act, { subject, send, find, show, success }: Change) => {
    const { data, problem } = await deliver(t, {
      what: `Family ${act} ${subject}`,
      send,
      alerts:
        act === "DETACH_YOURSELF"
          ? ["CARDS_FAMILY_DETACH_YOURSELF_FAILED"]
          : [`CARDS_FAMILY_${act}_NETWORK_FAILED_ERROR`, `CARDS_FAMILY_${act}_NETWORK_UKNNOWN_ERROR`],
      read: from(done, (reply) => isDone(reply.status) && reply),
      find,
    });
    if (problem?.why === "signed out") return;
    if (data) show(data);
    // After a refusal too: its reason may be a change that the screen doesn't show yet.
    renewFamily();
    reloadProfile();
    Common.setAlert({ alert: problem ? problem.alert : t.text(success ?? `CARDS_FAMILY_${act}_SUCCESS`) });
  };

  /** Reads the member from the family as it is now: `undefined` if the member is no longer in it. */
  const findMember =
    (id: Id, read: (member: FamilyMember | undefined) => Done | false | undefined) =>
    async (options: RequestOptions) => {
      const { data: family } = await askForFamily(t, options);
      return family && (read(family.find((member) => isSameId(member.id, id))) || null);
    };

  return {
    async cancelInvitation({ id, hash = "" }: FamilyMember) {
      if (!(await isSure("INVITATION_CANCEL"))) return;
      await act("INVITATION_CANCEL", {
        subject: hash,
        send: () => api.cards.invitations.cancelInvitation(hash),
        find: findMember(id, (member) => (!member || !!member.declined) && { declined_at: member?.declined }),
        show: ({ declined_at }) =>
          changeMember(id, () => ({ can_resend_email: false, declined: declined_at })),
      });
    },
    resendInvitation: ({ id, hash = "", email_date }: FamilyMember) =>
      act("INVITATION_RESEND", {
        subject: hash,
        send: () => api.cards.invitations.resendInvitation(hash),
        find: findMember(id, (member) => {
          const latest = member?.email_date;
          return latest && latest !== email_date ? { resent_at: latest } : undefined;
        }),
        show: ({ resent_at }) => changeMember(id, () => ({ can_resend_email: false, email_date: resent_at })),
      }),
    /** Cancels the last request, or voids the card that was issued for it. */
    async cancelCard(holder: FamilyMember) {
      const { id, last_request_id: requestId = "" } = holder;
      if (!(await isSure("REQUEST_CANCEL"))) return;
      await act("REQUEST_CANCEL", {
        subject: requestId,
        send: () => api.cards.cancelRequest({ requestId, personId: id }),
        find: findMember(id, (member) => member?.last_card_state === ENDED && {}),
        show: () => changeMember(id, (member) => withoutRequest(member, requestId)),
        success: isOnlyRequest(holder) ? "CARDS_FAMILY_REQUEST_WITHDRAWN" : undefined,
      });
    },
    async detach({ id }: FamilyMember) {
      if (!(await isSure("DETACH"))) return;
      await act("DETACH", {
        subject: id,
        send: () => api.cards.detachFamilyMember(id),
        find: findMember(id, (member) => !member && {}),
        show: () => changeMember(id, () => undefined),
      });
    },
    /** Leaves a family that belongs to another resident's account. */
    async resign() {
      if (!(await isSure("DETACH_YOURSELF"))) return;
      await act("DETACH_YOURSELF", {
        send: () => api.cards.resignFamily(),
        async find(options) {
          const request = api.cards.getPerson({}, options);
          const { data } = await ask(t, request, ["CARDS_FAMILY_DETACH_YOURSELF_FAILED"], readPerson);
          return data && ((data.parent_person_id ?? 0) > 0 ? null : {});
        },
        show() {
          changeProfile(() => ({ parent_person_id: 0, parent_person_full_name: "" }));
          forgetFamily();
        },
      });
    },
  };
}
