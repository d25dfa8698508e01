import { DateTime } from "luxon";
import { View } from "react-native";
import { useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { pickDay } from "@/ui/form/date-picker";
import { RadioRow } from "@/ui/form/radio-row";
import { useIsThere, useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { dayError } from "./day";
import type { PickupForm } from "./pickup";
import { StepFrame } from "./step-frame";

/** The kind of house, and the day of the pickup, which only small houses can choose. */
export function DayStep({ form }: { form: PickupForm }) {
  const { t } = useLang("wastes");
  const { setAlert } = useScreen();
  const { isSmallHouse, day } = form.values;
  // The calendar shouldn't open any more after the user has gone on.
  const isThere = useIsThere();

  const pick = async () => {
    const picked = await pickDay(DateTime.now().toISODate());
    // Right after a pick no calendar opens: it is tried again.
    if (picked === false) setTimeout(() => isThere() && pick(), 200);
    if (!picked) return;
    const error = dayError(picked, DateTime.now());
    if (error) setAlert({ alert: t.text(error, "alerts"), onAlertClose: () => isThere() && pick() });
    else form.set({ day: picked });
  };
  const goOn = () => {
    if (!isSmallHouse || day) form.go("photos");
    else setAlert({ alert: t.text("WASTES_FORM_SELECT_DATE", "alerts") });
  };
  return (
    <StepFrame form={form} onNext={goOn}>
      <Text kind="heading">{t.text("submit.house_type")}</Text>
      <View role="radiogroup">
        {([0, 1] as const).map((type) => (
          <RadioRow
            key={type}
            mode="none"
            value={isSmallHouse ? 0 : 1}
            selectedValue={type}
            text={t.text(`submit.house_type_${type}`)}
            onChange={() => form.set({ isSmallHouse: type === 0 })}
          />
        ))}
      </View>
      {isSmallHouse && (
        <AppButton
          mode="framed"
          text={
            day
              ? `${t.text("submit.date_when")}: ${DateTime.fromISO(day).toFormat("dd-MM-yyyy")}`
              : t.text("submit.date_select").toUpperCase()
          }
          onPress={pick}
        />
      )}
    </StepFrame>
  );
}
