import { useEffect, useState } from "react";
import {
  getCachedJTRTickets,
  type JTRTicket,
  type JTRTickets,
  loadTickets,
  ticketsIn,
} from "@/services/session";
import { useAnswer } from "@/ui/answer/use-answer";
import { useTranslations } from "@/ui/answer/use-translations";

/** The tickets on the resident's card. Those kept on the phone show until the city answers. */
export function useTickets(kept: JTRTickets | undefined) {
  const answer = useAnswer({
    queryKey: ["tickets"],
    isPersonal: true,
    ask: loadTickets,
    read: ticketsIn,
    isQuiet: Boolean(kept),
    alerts: ["CARDS_TICKET_NETWORK_FAILED_ERROR", "CARDS_TICKET_NETWORK_UKNNOWN_ERROR"],
  });
  return { ...answer, data: answer.data ?? kept };
}

/** The tickets kept on the phone, and whether reading them has ended. */
export function useKeptTickets() {
  const [state, setState] = useState<{ isRead: boolean; kept?: JTRTickets }>({ isRead: false });
  useEffect(() => {
    let isWanted = true;
    getCachedJTRTickets().then((kept) => isWanted && setState({ isRead: true, kept }));
    return () => {
      isWanted = false;
    };
  }, []);
  return state;
}

const wordsOf = ({ name, issuer_name, zones }: JTRTicket) => [name, issuer_name, zones[0]?.name];

/** Reads a ticket's texts in the resident's language, or in Polish until they are translated. */
export function useTicketWords(tickets: readonly JTRTicket[]) {
  const read = useTranslations(tickets.flatMap(wordsOf));
  return (word: string | undefined) => read(word) || "---";
}
