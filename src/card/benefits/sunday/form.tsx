import { StyleSheet, TextInput } from "react-native";
import { Common } from "@/common";
import { answers } from "@/services/answers";
import { api } from "@/services/api";
import { useLang } from "@/services/context";
import { from, id } from "@/services/replies";
import type { PersonRecord } from "@/services/session";
import { AppButton } from "@/ui/button/app-button";
import { Dropdown } from "@/ui/dropdown";
import { useForm } from "@/ui/form";
import { Resting } from "@/ui/form/resting";
import { RestingForm } from "@/ui/form/resting-form";
import { useDelivery } from "@/ui/form/use-delivery";
import { NotSaved } from "@/ui/not-saved";
import { useScreen } from "@/ui/screen/use-screen";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";
import { named } from "@/ui/text-field";
import { countryName } from "./countries";
import { Notice } from "./notice";
import { activePlate, isPlateNumber, type Parking, periodsOf } from "./parking";
import { Plate } from "./plate";
import { latestInfo, latestPlates, showPlate } from "./queries";

interface Props {
  person: PersonRecord;
  parking: Parking;
  /** Called when the city has accepted the plate. */
  onSent: () => void;
}

const LONGEST = 8;

export const usePlateForm = () =>
  useForm<Partial<Record<"country" | "number", string>>>("SundayPlate", {
    country: undefined,
    number: undefined,
  });

/** Enters the plate that is to park for free. It begins with the last one. */
export function PlateForm({ person, parking, onSent }: Props) {
  const { t, lang } = useLang("cards");
  const { setAlert } = useScreen();
  const { countries, plates, tax } = parking;
  const [last] = plates;
  const form = usePlateForm();
  const {
    country = last?.country_code?.toUpperCase() || "PL",
    number = last?.plate_number?.toUpperCase() ?? "",
  } = form.values;
  const nameOf = (sign: string) => countryName(sign, lang.title);

  const personId = person.person_id ?? "";
  // The same plate can be registered for another year while it is still active.
  const find = async (_: unknown, before: readonly string[]) => {
    const now = await latestPlates(personId);
    return now && (periodsOf(now, country, number).some((one) => !before.includes(one)) || null);
  };
  const onDone = () => {
    const info = latestInfo(tax.status) ?? parking.info;
    showPlate({
      country_code: country,
      plate_number: number,
      start_date: info.possible_start_date,
      end_date: info.max_end_date,
    });
    answers.invalidateQueries({ queryKey: ["sunday"] });
    if (form.end()) onSent();
  };
  const deliver = useDelivery(form, { find, onDone });
  const submit = async () => {
    if (!isPlateNumber(number)) return;
    // The question before this may have been open over midnight.
    const info = latestInfo(tax.status) ?? parking.info;
    const problem = await deliver({
      clue: periodsOf(plates, country, number),
      send: () =>
        api.sundaySubscr.submitPlate({
          personId,
          plateNumber: number,
          countryCode: country,
          startDate: info.possible_start_date,
          endDate: info.max_end_date,
        }),
      alerts: ["CARDS_SUNDAY_NO_DATA"],
      read: from({ data: { id } }, () => true),
    });
    if (!problem) return;
    answers.invalidateQueries({ queryKey: ["sunday"] });
    Common.setAlert({ alert: problem.alert });
  };
  const confirm = () =>
    isPlateNumber(number) &&
    setAlert({
      alertTitle: t.text("sunday_subscr.popup.title"),
      questionContent: <Question country={country} number={number} />,
      questionMode: 1,
      alertOK: t.text("sunday_subscr.popup.accept"),
      alertCancel: t.text("sunday_subscr.popup.change"),
      onAlertOK: () => void form.send(submit),
    });

  const isReady = isPlateNumber(number);
  return (
    <RestingForm isInPage form={form}>
      <NotSaved when={form.isBegun && !form.isInDoubt} />
      {!activePlate(parking) && (
        <Text kind="body">
          {`${t.text("sunday_subscr.no_active_plate.title")}\n${t.text("sunday_subscr.no_active_plate.text")}`}
        </Text>
      )}
      <Text kind="heading">{t.text("sunday_subscr.no_active_plate.plate")}</Text>
      <Resting when={form.isResting} style={styles.fields}>
        <Dropdown
          entries={countries.map(({ plate_code }) => plate_code?.toUpperCase() ?? "").filter(nameOf)}
          textOf={(sign) => nameOf(sign) ?? sign}
          chosen={country}
          itemCount={8}
          onChoose={(sign) => form.set({ country: sign })}
        />
        <Plate
          country={country}
          width={Common.scaleWidth - 2 * EDGE}
          number={(look) => (
            <TextInput
              value={number}
              onChangeText={(text) => form.set({ number: text.trim().toUpperCase() })}
              maxLength={LONGEST}
              editable={!form.isResting}
              autoCapitalize="characters"
              autoCorrect={false}
              allowFontScaling={false}
              {...named(t.text("sunday_subscr.popup.plate"))}
              style={look}
            />
          )}
        />
      </Resting>
      <Notice
        text={`${t.text("sunday_subscr.no_active_plate.important")}\n\n${t.text("sunday_subscr.no_active_plate.important_14")}`}
      />
      <AppButton
        text={t.text("sunday_subscr.no_active_plate.submit")}
        mode={isReady ? "blue" : "disabled"}
        disabled={!isReady}
        loading={form.isSending}
        onPress={confirm}
      />
    </RestingForm>
  );
}

function Question({ country, number }: Record<"country" | "number", string>) {
  const { t } = useLang("cards");
  return (
    <>
      <Text kind="body" style={styles.question}>{`${t.text("sunday_subscr.popup.plate")}:`}</Text>
      <Plate country={country} number={number} width={Common.scaleWidth - 110} />
      <Text kind="body" style={styles.question}>
        {t.text("sunday_subscr.popup.text")}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 16 },
  question: { marginVertical: 12, textAlign: "center" },
});
