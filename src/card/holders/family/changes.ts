import { Common } from "@/common";
import { api } from "@/services/api";
import { ask, isDone } from "@/services/ask";
import { confirm } from "@/services/confirm";
import { useLang, useProfile } from "@/services/context";
import type { Reply as Came } from "@/services/http";
import { type Id, isSameId } from "@/services/values";
import { useScreen } from "@/ui/screen/use-screen";
import { ENDED } from "./card";
import type { FamilyMember } from "./member";
import { changeMember, markOf, renewFamily } from "./queries";

/** What can be done, as the names of its messages say it. */
type Act = "INVITATION_CANCEL" | "INVITATION_RESEND" | "REQUEST_CANCEL" | "DETACH" | "DETACH_YOURSELF";

interface Reply {
  status?: number | string;
  declined_at?: string;
  resent_at?: string;
}

/**
 * What can be done about the members of a family. The family shows it as soon as the city has done it; the message only
 * tells of it. Also after a failure everything is asked anew: the city may have done it without a word, and have refused
 * to do it again.
 */
export function useChanges() {
  const { t } = useLang("alerts");
  const { reloadProfile } = useProfile();
  const { name } = useScreen();

  const isSure = (act: Exclude<Act, "INVITATION_RESEND">) =>
    confirm(t.text(`CARDS_FAMILY_${act}_QUESTION_TITLE`), t.text(`CARDS_FAMILY_${act}_QUESTION`), name);

  const act = async (act: Act, request: Promise<Came<Reply>>, id?: Id, show?: (reply: Reply) => void) => {
    const before = markOf(id);
    const { data, problem } = await ask(
      t,
      request,
      act === "DETACH_YOURSELF"
        ? ["CARDS_FAMILY_DETACH_YOURSELF_FAILED"]
        : [`CARDS_FAMILY_${act}_NETWORK_FAILED_ERROR`, `CARDS_FAMILY_${act}_NETWORK_UKNNOWN_ERROR`],
      (reply) => isDone(reply.status) && reply,
    );
    if (problem?.why === "signed out") return;
    if (data) show?.(data);
    const renewal = renewFamily();
    reloadProfile();
    if (problem) await renewal;
    const now = markOf(id);
    // Whoever hasn't seen the family before, or can't now, can't tell.
    const isDoneAnyway = before !== undefined && now !== undefined && now !== before;
    Common.setAlert({
      alert: problem && !isDoneAnyway ? problem.alert : t.text(`CARDS_FAMILY_${act}_SUCCESS`),
    });
  };

  return {
    async cancelInvitation({ id, hash = "" }: FamilyMember) {
      if (!(await isSure("INVITATION_CANCEL"))) return;
      await act("INVITATION_CANCEL", api.cards.invitations.cancelInvitation(hash), id, ({ declined_at }) =>
        changeMember(id, () => ({ can_resend_email: 0, declined: declined_at })),
      );
    },

    resendInvitation: ({ id, hash = "" }: FamilyMember) =>
      act("INVITATION_RESEND", api.cards.invitations.resendInvitation(hash), id, ({ resent_at }) =>
        changeMember(id, () => ({ can_resend_email: 0, email_date: resent_at })),
      ),

    /** Takes back the last request, or makes the card void that came of it. */
    async cancelCard({ id, last_request_id: requestId = "" }: FamilyMember) {
      if (!(await isSure("REQUEST_CANCEL"))) return;
      await act("REQUEST_CANCEL", api.cards.cancelRequest({ requestId, personId: id }), id, () =>
        changeMember(id, ({ card_info: card }) => ({
          last_card_state: ENDED,
          renew_in_progress: 0,
          card_info: isSameId(card?.id, requestId) ? { ...card, card_state: ENDED } : card,
        })),
      );
    },

    async detach({ id }: FamilyMember) {
      if (!(await isSure("DETACH"))) return;
      await act("DETACH", api.cards.detachFamilyMember(id), id, () => changeMember(id, () => undefined));
    },

    /** Leaves the family of somebody else. */
    async resign() {
      if (!(await isSure("DETACH_YOURSELF"))) return;
      await act("DETACH_YOURSELF", api.cards.resignFamily());
    },
  };
}
