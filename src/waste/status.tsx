import { DateTime } from "luxon";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { AlertKey, TextKey } from "@/i18n";
import { alertTextOf, fetchAnswer } from "@/services/answers";
import { api } from "@/services/api";
import { useCurrentTheme, useLang } from "@/services/context";
import type { RequestOptions } from "@/services/http";
import { id, type Read, record, text } from "@/services/replies";
import { useAnswer } from "@/ui/answer/use-answer";
import { AppButton } from "@/ui/button/app-button";
import { useForm } from "@/ui/form";
import { FormScroll } from "@/ui/form/form-scroll";
import { useFocusOnMount } from "@/ui/screen/focus";
import { useBack, useIsThere, useScreen } from "@/ui/screen/use-screen";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";

const SHORTEST_NUMBER = 6;
/** Polish in every language, as are the service's answers. */
const NO_NUMBER = "Nie wprowadzileś numer zgłoszenia";

/** The state of a pickup that was ordered. Without it, the service doesn't know the number. */
const requestStatus = record({}, { status: record({ id }, { name: text }), created_at: text });
export interface RequestStatus extends Read<typeof requestStatus> {}

interface Found extends RequestStatus {
  number: string;
}

const alerts: [AlertKey, AlertKey] = [
  "WASTES_STATUS_NETWORK_FAILED_ERROR",
  "WASTES_STATUS_NETWORK_UNKNOWN_ERROR",
];

const statusOf = (number: string) => ({
  queryKey: ["status of request", number],
  // The page has a button to try again, so no question is needed.
  ask: (options: RequestOptions) => api.wastes.getSrodowiskoStatus(number, { ...options, isQuiet: true }),
  read: (reply: unknown, faults: string[]) => {
    const found = requestStatus(reply, faults);
    if (!found?.status) throw new Error("WASTES_STATUS_NOT_FOUND_ERROR");
    return found;
  },
  alerts,
});

/** Looks up an ordered pickup by its number. */
export function WastesStatus() {
  const { t } = useLang("wastes");
  const { setAlert } = useScreen();
  const form = useForm("Query WastesStatus", { number: "" });
  const [found, setFound] = useState<Found>();
  const isThere = useIsThere();
  const look = async () => {
    const { number } = form.values;
    if (form.showErrors({ number: number.length < SHORTEST_NUMBER && NO_NUMBER })) return;
    try {
      setFound({ number, ...(await fetchAnswer(statusOf(number))) });
    } catch (error) {
      if (isThere()) setAlert({ alert: alertTextOf(t, error as Error) });
    }
  };
  if (found) return <Status found={found} onClose={() => setFound(undefined)} />;
  return (
    <FormScroll pageStyle={[styles.page, LayoutStyles.get().fieldsContainer]}>
      <Text kind="entry" style={styles.centred}>
        {t.text("status.title")}
      </Text>
      <Text kind="body" colour="blueLight" style={styles.centred}>
        {t.text("status.number")}
      </Text>
      <TextField {...form.field("number")} placeholder={t.text("status.placeholder")} />
      <View style={styles.space} />
      <AppButton text={t.text("status.submit")} loading={form.isSending} onPress={() => form.send(look)} />
    </FormScroll>
  );
}

/** The day, or the text as it came if it is in another form. */
function dayOf(date: string) {
  const day = DateTime.fromISO(date.replace(" ", "T"));
  return day.isValid ? day.toFormat("dd.MM.yyyy") : date;
}

function Status({ found, onClose }: { found: Found; onClose: () => void }) {
  const { t } = useLang("wastes");
  const { shapes } = useCurrentTheme().themeStyles;
  const label = (key: TextKey<"wastes", "status.response">) => t.text(`status.response.${key}`);
  const { number } = found;
  // Who comes back to the page after a while sees the state by then.
  const { data = found } = useAnswer({ ...statusOf(number), staleTime: 60_000 });
  const { status, created_at } = data;
  useBack(onClose);
  useFocusOnMount();
  return (
    <FormScroll pageStyle={[styles.page, LayoutStyles.get().fieldsContainer]}>
      <Text kind="heading" style={styles.centred}>
        {label("title")}
      </Text>
      <Text kind="strong" style={styles.centred}>{`${label("id")}: ${status?.id}`}</Text>
      <Text kind="strong" style={styles.centred}>{`${label("number")}: ${number}`}</Text>
      <View style={[styles.block, { backgroundColor: shapes.semitransparentBorder }]}>
        <Text kind="body" colour="blueLight">
          {`${label("status")}: `}
          <Text kind="strong">{status?.name}</Text>
        </Text>
      </View>
      {created_at && (
        <>
          <Text kind="heading">{label("info")}</Text>
          {/* The text for this page calls it the day of the pickup, but the service sends the day of the order. */}
          <Text kind="body" colour="blueLight">{`${t.text("date", "trees")}:`}</Text>
          <Text kind="body">{dayOf(created_at)}</Text>
        </>
      )}
      <View style={styles.space} />
      <AppButton text={t.text("status.back").toUpperCase()} onPress={onClose} />
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 10, paddingTop: 30, paddingBottom: 20 },
  centred: { textAlign: "center" },
  block: { marginVertical: 10, padding: 16, borderRadius: 10 },
  space: { flexGrow: 1 },
});
