import { DateTime } from "luxon";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { leaveApp } from "@/platform/back";
import { useLang } from "@/services/context";
import type { JTRTickets } from "@/services/session";
import { Spinner } from "@/ui/answer/busy";
import { NothingCame } from "@/ui/answer/nothing-came";
import { AppButton } from "@/ui/button/app-button";
import { useBack } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { useKeptTickets, useTickets } from "./ticket/queries";
import { TicketSkeleton } from "./ticket/skeleton";
import { currentTicket, isValid } from "./ticket/ticket";
import { TicketView } from "./ticket/view";

/** The public-transport tickets on the resident's card. */
export function CardTicketTab() {
  const { isRead, kept } = useKeptTickets();
  return isRead ? <Tickets kept={kept} /> : <TicketSkeleton />;
}

function Tickets({ kept }: { kept: JTRTickets | undefined }) {
  const { data: card, alert, refetch, isFetching } = useTickets(kept);
  if (!card) return alert ? <NothingCame text={alert} onRetry={refetch} /> : <TicketSkeleton />;
  if (card.tickets.length === 0) return <NoTicket isLoading={isFetching} onRetry={refetch} />;
  // The next one may have been bought since they came: until the city answers, that isn't known.
  const now = DateTime.now();
  const hasEnded = !isValid(currentTicket(card.tickets, now), now);
  return (
    <View style={sharedStyles.container}>
      {hasEnded && isFetching && <Spinner />}
      {hasEnded && !isFetching && alert && <NothingCame text={alert} onRetry={refetch} />}
      <TicketView card={card} refetch={refetch} />
    </View>
  );
}

function NoTicket({ isLoading, onRetry }: { isLoading: boolean; onRetry: () => void }) {
  const { t } = useLang("cards");
  return (
    <View style={styles.page}>
      <Text kind="heading" style={styles.text}>
        {t.text("no_ticket")}
      </Text>
      <Text kind="body" style={styles.text}>
        {t.text("no_ticket_text")}
      </Text>
      <AppButton text={t.text("try_again", "common")} loading={isLoading} onPress={onRetry} />
    </View>
  );
}

/** The tickets that the phone has kept. Shown in place of the whole app while there is no network. */
export function KeptTickets({ card }: { card: JTRTickets }) {
  useBack(leaveApp);
  useEffect(() => Common.setScreenName("JTR Ticket"), []);
  // Pulling it down helps only if the phone hasn't noticed yet that the network is back.
  return <TicketView card={card} refetch={Common.checkConnectivity} above={120} />;
}

const styles = StyleSheet.create({
  page: { padding: 30, gap: 20 },
  text: { textAlign: "center" },
});
