import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { ConsentEntry } from "@/account";
import type { TextKey } from "@/i18n";
import { readable } from "@/services/consents";
import { useCurrentTheme, useLang } from "@/services/context";
import { getCardStateById } from "@/services/display";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import { cardStateText } from "../card-state";
import { ENDED } from "./card";
import { colourOf } from "./card-status";
import { MemberFact } from "./fact";
import type { CardRequest, FamilyMember, UsedDiscount } from "./member";

const NOT_ISSUED = "Nie wydano";

/** The full record of a member, in sections that open and close. */
export function MemberSections({ member }: { member: FamilyMember }) {
  const { t, lang } = useLang("cards");
  const { card_info: card } = member;
  // An entry without any text would be an empty card.
  const requests = member.requests_history?.filter((one) =>
    [one.card_state, one.card_state_name, one.date_of_submission, one.card_point_name].some(Boolean),
  );
  const discounts = member.benefits_history?.filter(({ date, benefit }) => date || benefit?.name);
  return (
    <>
      <Section title="personal_info">
        <Row>
          <MemberFact label={t.text("street")} value={member.address_street} isPrivate />
        </Row>
        <Row>
          <MemberFact label={t.text("house")} value={member.address_nr} isPrivate />
          <MemberFact label={t.text("locale")} value={member.address_apartment_nr} isPrivate />
        </Row>
        <Row>
          <MemberFact label={t.text("zip")} value={member.address_postcode} isPrivate />
          <MemberFact label={t.text("city")} value={member.address_city} isPrivate />
        </Row>
      </Section>
      <Section title="card">
        <Row>
          <MemberFact label={t.text("date_issue")} value={card?.date_of_submission} />
          <MemberFact label={t.text("valid_therm")} value={card?.date_of_validity} />
        </Row>
        <Row>
          <MemberFact label={t.text("number")} value={card?.card_id || NOT_ISSUED} isPrivate />
        </Row>
        <Row>
          <MemberFact label={t.text("pickup_point")} value={card?.card_point_name} />
        </Row>
      </Section>
      <Section title="my_requests">
        <History entries={requests} none="no_requests">
          {(request) => <RequestLines request={request} />}
        </History>
      </Section>
      <Section title="used_discounts">
        <History entries={discounts} none="no_discounts">
          {(discount) => <DiscountLines discount={discount} />}
        </History>
      </Section>
      <Section title="agreements1">
        <History entries={readable(member.agreements, lang.title)}>
          {(consent) => <ConsentEntry {...consent} />}
        </History>
      </Section>
    </>
  );
}

function Section({ title, children }: { title: TextKey<"cards">; children: ReactNode }) {
  const { t } = useLang("cards");
  const { shapes } = useCurrentTheme().themeStyles;
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={isOpen && { backgroundColor: shapes.familyPanelBackgroundColor }}>
      <Separator />
      <Pressable role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.header}>
        <Text kind="body" style={styles.title}>
          {t.text(title).toUpperCase()}
        </Text>
        <Icon picture={isOpen ? "common/minus" : "common/plus"} style={styles.sign} />
      </Pressable>
      {isOpen && children}
    </View>
  );
}

const Row = ({ children }: { children: ReactNode }) => (
  <>
    <Separator />
    <View style={styles.row}>{children}</View>
  </>
);

interface HistoryProps<Entry> {
  entries: readonly Entry[] | undefined;
  /** The text for an empty list. */
  none?: TextKey<"cards">;
  children: (entry: Entry) => ReactNode;
}

/** Past entries. Every second one has a background. */
function History<Entry>({ entries, none, children }: HistoryProps<Entry>) {
  const { t } = useLang("cards");
  const { shapes } = useCurrentTheme().themeStyles;
  if (entries?.length === 0 && none)
    return (
      <Row>
        <Text kind="body" colour="yellow" style={styles.none}>
          {t.text(none)}
        </Text>
      </Row>
    );
  return entries?.map((entry, place) => (
    <View
      // biome-ignore lint/suspicious/noArrayIndexKey: entries have no id, and keep their order
      key={place}
      style={place % 2 === 1 && { backgroundColor: shapes.backgroundColorSemitransparentDark }}
    >
      <Separator />
      <View style={styles.entry}>{children(entry)}</View>
    </View>
  ));
}

function RequestLines({ request }: { request: CardRequest }) {
  const { t, lang } = useLang("cards");
  const { card_state: state, reject_reason_type: reason } = request;
  return (
    <>
      <Line label="status" colour={colourOf(getCardStateById(state))}>
        {cardStateText(state, lang.title) ?? request.card_state_name}
      </Line>
      <Line label="date_issue">{request.date_of_submission}</Line>
      <Line label="pickup_point">{request.card_point_name}</Line>
      {state === ENDED && reason === 1 && (
        <Line label="card_ended" colour="red">
          {t.text("yes")}
        </Line>
      )}
    </>
  );
}

function DiscountLines({
  discount: { benefit, benefit_localized: localized, date },
}: {
  discount: UsedDiscount;
}) {
  const isOff = (benefit?.type ?? 0) > 1;
  return (
    <>
      <Line label="discount">{isOff ? localized?.discount || benefit?.discount : "0%"}</Line>
      <Line label="date">{date}</Line>
      <Line label="partner">{localized?.name || benefit?.name}</Line>
    </>
  );
}

interface LineProps {
  label: TextKey<"cards">;
  colour?: ReturnType<typeof colourOf>;
  children?: string;
}

function Line({ label, colour, children }: LineProps) {
  const { t } = useLang("cards");
  return (
    <View style={styles.line}>
      <Text kind="small" colour="familyBlue" style={styles.label}>
        {t.text(label)}
      </Text>
      <Text kind="small" colour={colour} style={styles.value}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 52, flexDirection: "row", alignItems: "center", paddingHorizontal: 20 },
  title: { flex: 1 },
  sign: { width: 18, height: 18 },
  row: { flexDirection: "row", gap: 20, paddingHorizontal: 20, paddingVertical: 10 },
  entry: { gap: 10, paddingHorizontal: 20, paddingVertical: 12 },
  line: { flexDirection: "row", gap: 20 },
  label: { width: 120 },
  value: { flex: 1 },
  none: { flex: 1, textAlign: "center" },
});
