import type { DateTime } from "luxon";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import type { JTRTicket } from "@/services/session";
import { Fact } from "@/ui/fact";
import { Card } from "@/ui/list/card";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import { Logo } from "./logo";
import { useTicketWords } from "./queries";
import { isValid, periodOf } from "./ticket";

interface Props {
  ticket: JTRTicket;
  /** All tickets on the card: their words are translated in one request. */
  tickets: readonly JTRTicket[];
  now: DateTime;
}

export function Facts({ ticket, tickets, now }: Props) {
  const { t } = useLang("cards");
  const read = useTicketWords(tickets);
  const mark = isValid(ticket, now) ? "valid" : "invalid";
  return (
    <>
      <View style={styles.row}>
        <Logo />
        <View style={styles.boxes}>
          <Box>
            <Fact
              label={t.text("jtr_therm1")}
              value={periodOf(ticket, "dd.MM.yyyy") ?? "---"}
              colour="gray"
            />
            <Text kind="strong" colour={mark === "valid" ? "green" : "red"}>
              {t.text(mark)}
            </Text>
          </Box>
          <Box>
            <Fact label={t.text("jtr_name")} value={read(ticket.name)} colour="gray" />
          </Box>
        </View>
      </View>
      <Separator />
      <Box>
        <View style={styles.columns}>
          <Fact label={t.text("price")} value={`${ticket.price || 0}zł`} colour="gray" />
          <Fact label={t.text("jtr_therm")} value={read(ticket.zones[0]?.name)} colour="gray" />
        </View>
      </Box>
      <Box>
        <Fact label={t.text("issuer")} value={read(ticket.issuer_name)} colour="gray" />
      </Box>
    </>
  );
}

const Box = ({ children }: { children: ReactNode }) => <Card style={styles.box}>{children}</Card>;

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  columns: { flexDirection: "row", gap: 40 },
  boxes: { flex: 1, gap: 8 },
  box: { paddingVertical: 8, paddingHorizontal: 12 },
});
