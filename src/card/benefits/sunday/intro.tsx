import { ScrollView, StyleSheet, View } from "react-native";
import { isCardOnItsWay } from "@/card/holders";
import { useCurrentTheme, useLang } from "@/services/context";
import type { PersonRecord } from "@/services/session";
import { AppButton } from "@/ui/button/app-button";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { useScreen } from "@/ui/screen/use-screen";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";
import { Notice } from "./notice";
import { conditionsOf, type Parking } from "./parking";

interface Props {
  person: PersonRecord;
  parking: Parking;
  onNext: () => void;
}

/** What free parking is, and which conditions are still missing. */
export function Intro({ person, parking, onNext }: Props) {
  const { t } = useLang("cards");
  const { shapes } = useCurrentTheme().themeStyles;
  const { navigation } = useScreen();
  const { hasCard, paysTaxes } = conditionsOf(person, parking);
  /** Who waits for the card sees how far it is. */
  const getCard = () =>
    isCardOnItsWay(person)
      ? navigation?.navigate("Cards", { mode: "card", mode_set_time: Date.now() })
      : navigation?.navigate("CardSubmitRequest");
  const isAvailable = parking.info.can_add_plate;
  const canGoOn = isAvailable && paysTaxes;
  const { status, verification_result: reason } = parking.tax;
  const rejected =
    status === "rejected" && reason
      ? `${t.text("sunday_subscr.intro.condition_fees_rejected")}: ${reason}\n${t.text("sunday_subscr.intro.condition_fees_rejected_text")}`
      : "";
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.contents} showsVerticalScrollIndicator={false}>
        <View
          style={[styles.badge, { backgroundColor: isAvailable ? shapes.greenOpaque : shapes.redOpaque }]}
        >
          <Text kind="small" colour={isAvailable ? "green" : "red"}>
            {t.text(`sunday_subscr.intro.${isAvailable ? "available" : "unavailable"}`)}
          </Text>
        </View>
        <Text kind="title">{t.text("sunday_subscr.title")}</Text>
        <Text kind="body">{t.text("sunday_subscr.intro.text")}</Text>
        <Condition
          isMet={hasCard}
          text={t.text(`sunday_subscr.intro.condition_card${hasCard ? "" : "_inactive"}`)}
          onPress={getCard}
        />
        <Condition
          isMet={paysTaxes}
          isLater={!hasCard}
          text={t.text(`sunday_subscr.intro.condition_fees${paysTaxes ? "" : "_inactive"}`)}
          more={rejected}
          onPress={() => navigation?.navigate("PITSubmit", { person_id: person.person_id })}
        />
        {!paysTaxes && (
          <Notice
            title={t.text("sunday_subscr.intro.alert_title")}
            text={t.text("sunday_subscr.intro.alert_text")}
          />
        )}
      </ScrollView>
      <AppButton
        text={t.text("sunday_subscr.intro.next").toUpperCase()}
        mode={canGoOn ? "blue" : "disabled"}
        disabled={!canGoOn}
        onPress={onNext}
      />
    </View>
  );
}

interface ConditionProps {
  isMet: boolean;
  /** An earlier condition has to be met first. */
  isLater?: boolean;
  text: string;
  more?: string;
  /** Leads to where the condition can be met. */
  onPress: () => void;
}

function Condition({ isMet, isLater = false, text, more, onPress }: ConditionProps) {
  const { shapes, fontColors } = useCurrentTheme().themeStyles;
  const look = isMet
    ? { borderColor: shapes.green, backgroundColor: shapes.greenOpaque }
    : { borderColor: shapes.red, backgroundColor: shapes.redOpaque };
  const contents = (
    <>
      <View style={styles.texts}>
        <Text kind="strong">{text}</Text>
        {more && <Text kind="small">{more}</Text>}
      </View>
      <Icon
        picture={isMet ? "common/check" : "common/arrow-right"}
        style={styles.icon}
        tintColor={isMet ? fontColors.green : fontColors.light}
      />
    </>
  );
  if (isMet)
    return (
      <View accessible style={[styles.condition, look]}>
        {contents}
      </View>
    );
  return (
    <Pressable
      role="button"
      disabled={isLater}
      onPress={onPress}
      style={[styles.condition, look, isLater && styles.later]}
    >
      {contents}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: EDGE },
  contents: { gap: 16, paddingTop: 10, paddingBottom: 20 },
  badge: { alignSelf: "flex-start", paddingVertical: 4, paddingHorizontal: 14, borderRadius: 14 },
  condition: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
  },
  later: { opacity: 0.5 },
  texts: { flex: 1, gap: 6 },
  icon: { width: 20, height: 20 },
});
