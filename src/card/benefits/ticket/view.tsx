import { useEffect, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import type { JTRTicket, JTRTickets } from "@/services/session";
import { Dropdown } from "@/ui/dropdown";
import { PullToRefresh } from "@/ui/list/pull-to-refresh";
import { useIsInFront, useScreen } from "@/ui/screen/use-screen";
import { useTime } from "@/ui/screen/use-time";
import { EDGE, LayoutStyles } from "@/ui/styles";
import { PullUp } from "../pull-up";
import { setCodeUp } from "./code";
import { Facts } from "./facts";
import { ForInspector } from "./for-inspector";
import { currentTicket, nameOf, offered } from "./ticket";

interface Props {
  card: JTRTickets;
  /** Loads it anew. */
  refetch: () => unknown;
  /** How much stays free above the code while it is pulled up. */
  above?: number;
}

/** The tickets on a card: one with all its facts, and under it the code for the inspector, to be pulled up. */
export function TicketView({ card, refetch, above }: Props) {
  const { t } = useLang("cards");
  const now = useTime(60_000);
  const setUp = useCode();
  const { qr, tickets } = card;
  const current = currentTicket(tickets, now);
  const today = now.toISODate();
  /** By its name, the chosen ticket stays chosen when the tickets are loaded again. The next day begins with the valid one. */
  const [choice, setChoice] = useState({ name: "", day: today });
  const isChosen = (ticket: JTRTicket) => choice.day === today && nameOf(tickets, ticket) === choice.name;
  const shown = tickets.find(isChosen) ?? current;
  return (
    <>
      <ScrollView
        style={LayoutStyles.get().landscapeWidth66}
        contentContainerStyle={styles.page}
        showsVerticalScrollIndicator={false}
        refreshControl={<PullToRefresh answer={{ data: card, refetch }} />}
      >
        <Dropdown
          entries={offered(tickets, now)}
          textOf={(ticket, place) => (place === undefined ? "" : `${place + 1}. `) + nameOf(tickets, ticket)}
          chosen={shown}
          label={t.text("select_ticket")}
          onChoose={(ticket) => setChoice({ name: nameOf(tickets, ticket), day: today })}
        />
        <Facts ticket={shown} tickets={tickets} now={now} />
      </ScrollView>
      <PullUp label={t.text("ticket")} above={above} onRest={(_, isOpen) => setUp(isOpen)}>
        <ForInspector qr={qr} ticket={current} now={now} />
      </PullUp>
    </>
  );
}

/** Gives a function that is called when the code is pulled up or folded. Beneath another screen it counts as folded. */
function useCode() {
  const [isUp, setUp] = useState(false);
  const { navigation } = useScreen();
  const isInFront = useIsInFront();
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when another screen comes to the front or closes
  useEffect(() => {
    setCodeUp(isUp && (navigation?.isFocused() ?? true));
  }, [isUp, navigation, isInFront]);
  useEffect(() => () => setCodeUp(false), []);
  return setUp;
}

const styles = StyleSheet.create({
  /** Lets the last lines scroll out from under the folded code. */
  page: { gap: 16, paddingHorizontal: EDGE, paddingTop: 12, paddingBottom: 100 },
});
