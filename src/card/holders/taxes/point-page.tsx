import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { capitalize } from "@/services/text";
import { isSameId } from "@/services/values";
import { ContactLine } from "@/ui/contact-line";
import { Dropdown } from "@/ui/dropdown";
import { StepPage } from "@/ui/form/step-page";
import { Text } from "@/ui/text";
import type { ProofPage } from "./evidence-page";
import { lineOf, type PitVerificationPoint } from "./queries";
import { RulesRow } from "./rules-row";
import { SendButton } from "./send-button";

const DAYS = ["monday", "tuesday", "wednesday", "thursday", "friday", "saturday", "sunday"];

interface Props extends ProofPage {
  points: readonly PitVerificationPoint[];
}

/** Where to show the documents. */
export function PointPage({ form, points, hasAgreed, isAgreed, onSend }: Props) {
  const { t } = useLang("cards");
  const point = points.find(({ id }) => isSameId(id, form.values.point));
  return (
    <StepPage
      isBusy={form.isSending}
      buttons={
        <SendButton isReady={Boolean(point) && isAgreed} isSending={form.isSending} onPress={onSend} />
      }
    >
      <Text kind="heading">{`${t.text("pit_submitter.point.title")}:`}</Text>
      <Dropdown
        label={t.text("select_district")}
        entries={points}
        textOf={({ address: { name, street } }) => [name, street].filter(Boolean).join(" - ")}
        chosen={point}
        onChoose={({ id }) => form.set({ point: id })}
      />
      {point && <Details point={point} />}
      <RulesRow {...{ hasAgreed, isAgreed }} onAgree={(agreed) => form.set({ isAgreed: agreed })} />
    </StepPage>
  );
}

function Details({ point: { address, opening_hours: hours } }: { point: PitVerificationPoint }) {
  const { t } = useLang("cards");
  const days = Object.entries(hours).flatMap(([name, times]) => {
    const day = t("day_names_1", "common")[DAYS.indexOf(name.toLowerCase())];
    return day ? [{ day, open: times.join(" - ") || t.text("closed") }] : [];
  });
  return (
    <View style={styles.details}>
      <ContactLine icon="common/location">
        {lineOf(address.street, address.building_number, address.postal_code, address.city)}
      </ContactLine>
      {days.map(({ day, open }) => (
        <View key={day} style={styles.day}>
          <Text kind="body">{capitalize(day)}</Text>
          <Text kind="body">{open}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  details: { marginTop: 16, gap: 6 },
  day: { flexDirection: "row", justifyContent: "space-between", paddingLeft: 39 },
});
