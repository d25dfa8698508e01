import type { DateTime } from "luxon";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { TextKey } from "@/i18n";
import { useLang } from "@/services/context";
import type { JTRTicket } from "@/services/session";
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
            <Fact name="jtr_therm1" value={periodOf(ticket, "dd.MM.yyyy") ?? "---"} />
            <Text kind="strong" colour={mark === "valid" ? "green" : "red"}>
              {t.text(mark)}
            </Text>
          </Box>
          <Box>
            <Fact name="jtr_name" value={read(ticket.name)} />
          </Box>
        </View>
      </View>
      <Separator />
      <Box>
        <View style={styles.columns}>
          <Fact name="price" value={`${ticket.price || 0}zł`} />
          <Fact name="jtr_therm" value={read(ticket.zones[0]?.name)} />
        </View>
      </Box>
      <Box>
        <Fact name="issuer" value={read(ticket.issuer_name)} />
      </Box>
    </>
  );
}

const Box = ({ children }: { children: ReactNode }) => <Card style={styles.box}>{children}</Card>;

function Fact({ name, value }: { name: TextKey<"cards">; value: string }) {
  const { t } = useLang("cards");
  return (
    <View style={styles.fact}>
      <Text kind="small" colour="gray">
        {t.text(name)}
      </Text>
      <Text kind="body">{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  columns: { flexDirection: "row", gap: 40 },
  boxes: { flex: 1, gap: 8 },
  box: { paddingVertical: 8, paddingHorizontal: 12 },
  fact: { flexShrink: 1, gap: 2 },
});
