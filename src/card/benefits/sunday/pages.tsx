import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { agreementAt } from "@/services/agreements";
import { useCurrentTheme, useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { Icon } from "@/ui/icon";
import { useScreen } from "@/ui/screen/use-screen";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";
import { Notice } from "./notice";
import { activePlate, type Parking, periodOf } from "./parking";
import { Plate } from "./plate";

const plateWidth = () => Common.scaleWidth - 2 * EDGE;

/** The plate that parks for free, and when it can be changed. */
export function CurrentPlate({ parking }: { parking: Parking }) {
  const { t } = useLang("cards");
  const { fontColors } = useCurrentTheme().themeStyles;
  const active = activePlate(parking);
  const plate = active ?? parking.plates[0];
  const { days_to_next_submissions: days = 0 } = parking.info;
  return (
    <>
      {plate && (
        <>
          <Text kind="body">{`${t.text("sunday_subscr.active_plate.plate")}:`}</Text>
          <Plate country={plate.country_code} number={plate.plate_number} width={plateWidth()} />
          <View style={styles.row}>
            {active && <Icon picture="common/check" style={styles.icon} tintColor={fontColors.green} />}
            <Text kind="strong" colour={active ? "green" : "red"} style={styles.state}>
              {t.text(active ? "sunday_subscr.valid" : "sunday_subscr.invalid")}
            </Text>
            <Text kind="small" style={styles.term}>
              {`${t.text("sunday_subscr.active_plate.term")}: ${periodOf(plate)}`}
            </Text>
          </View>
        </>
      )}
      <AppButton text={t.text("sunday_subscr.active_plate.change")} mode="disabled" disabled />
      {(days > 0 || !plate) && (
        <Text kind="body" style={styles.centred}>
          {days > 0
            ? t.text("sunday_subscr.active_plate.change_14").replace("14", String(days))
            : t.text("sunday_subscr.active_plate.not_now")}
        </Text>
      )}
    </>
  );
}

export function PlateHistory({ parking: { plates } }: { parking: Parking }) {
  const { t } = useLang("cards");
  return (
    <>
      <Text kind="heading">{t.text("sunday_subscr.history.title")}</Text>
      {plates.map((plate, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a plate has no number of its own
        <View key={place} style={[styles.past, !plate.is_active && styles.over]}>
          <View style={styles.row}>
            <Text kind="strong" style={styles.start}>
              {t.text("sunday_subscr.history.activated")}
            </Text>
            <View>
              <Text kind="small" colour="gray">
                {t.text("sunday_subscr.history.date")}
              </Text>
              <Text kind="small">{periodOf(plate)}</Text>
            </View>
          </View>
          <Plate country={plate.country_code} number={plate.plate_number} width={plateWidth()} />
        </View>
      ))}
    </>
  );
}

export function ParkingRules() {
  const { t } = useLang("cards");
  const { navigation } = useScreen();
  return (
    <>
      <Text kind="body">{t.text("sunday_subscr.info.text")}</Text>
      <AppButton
        mode="framed"
        text={t.text("sunday_subscr.info.agreement")}
        customTextStyle={styles.link}
        onPressInstant
        onPress={() => navigation?.navigate("FormattedAgreements", agreementAt("application", 0))}
      />
      <Notice text={t.text("sunday_subscr.info.important")} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  start: { flex: 1 },
  state: { flexGrow: 1 },
  term: { flexShrink: 1 },
  icon: { width: 20, height: 20 },
  centred: { textAlign: "center" },
  past: { gap: 10, marginBottom: 10 },
  over: { opacity: 0.5 },
  link: { textDecorationLine: "underline" },
});
