import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { capitalize } from "@/services/text";
import { Awaited } from "@/ui/answer/awaited";
import { Busy } from "@/ui/answer/busy";
import { together } from "@/ui/answer/together";
import { MonthCalendar, today } from "@/ui/calendar";
import { Dropdown } from "@/ui/dropdown";
import { Icon } from "@/ui/icon";
import { Modes } from "@/ui/modes";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { KindCard } from "../sorting/kind-row";
import { getTypeIcon, type Kind } from "../sorting/kinds";
import { useKinds } from "../sorting/queries";
import { DayLine } from "./day-line";
import { MonthOfPickups } from "./month";
import type { PickupDay } from "./pickups";
import { type Home, useHome, useSchedule, useScheduleTypes } from "./queries";

/** The days on which waste is collected at the user's address. */
export function WastesCalendar() {
  const { data: home } = useHome(true);
  return home ? <Schedule home={home} /> : <Busy />;
}

/** The city writes names of kinds in capitals. */
const displayName = (name: string) => capitalize(name.trim().toLowerCase());

function Schedule({ home }: { home: Home }) {
  const { t } = useLang("wastes");
  const answer = together(useKinds(), useSchedule(home));
  const [mode, setMode] = useState<"month" | "list">("month");
  const [month, setMonth] = useState<string>();
  const [day, setDay] = useState<string>();
  const [openKind, setOpenKind] = useState<number>();
  const [listed, setListed] = useState<number>();
  return (
    <Awaited answer={answer}>
      {([sent, days]) => {
        const kinds = sent.map((kind) => ({ ...kind, name: displayName(kind.name) }));
        return (
          <ScrollView contentContainerStyle={[styles.page, LayoutStyles.get().fieldsContainer]}>
            <Modes
              modes={[
                { key: "month", title: t.text("calendar.month") },
                { key: "list", title: t.text("calendar.list") },
              ]}
              chosen={mode}
              onChoose={setMode}
            />
            {mode === "month" ? (
              <MonthCalendar start={month} onMonth={setMonth}>
                {(shown) => (
                  <MonthOfPickups
                    {...{ kinds, days, openKind }}
                    month={shown}
                    chosen={day}
                    onDay={(other) => {
                      setDay(other === day ? undefined : other);
                      setOpenKind(undefined);
                    }}
                    onKind={(id) => setOpenKind(id === openKind ? undefined : id)}
                  />
                )}
              </MonthCalendar>
            ) : (
              <OneKind {...{ kinds, days, listed }} onKind={setListed} />
            )}
          </ScrollView>
        );
      }}
    </Awaited>
  );
}

interface OneKindProps {
  kinds: readonly Kind[];
  days: readonly PickupDay[];
  listed?: number;
  onKind: (id: number) => void;
}

/** The coming days of one kind of waste. */
function OneKind({ kinds, days, listed, onKind }: OneKindProps) {
  const { t } = useLang("common");
  const { buttonColors, shapes } = useCurrentTheme().themeStyles;
  const { data: types = [] } = useScheduleTypes();
  const kind = kinds.find(({ id }) => id === listed) ?? kinds[types.length > 0 ? 1 : 0] ?? kinds[0];
  const coming = days.filter((one) => one.type_id === kind?.id && one.date_of_collect >= today());
  // The schedule still uses the old name for "bio".
  const names = types.map(({ name }) => displayName(name.toLowerCase().replace("zielone", "bio")));
  return (
    <>
      <Dropdown
        entries={kinds.filter(({ name }) => names.includes(name))}
        textOf={({ name }) => name}
        iconOf={({ id }) => (
          <Icon picture={getTypeIcon(id)} style={styles.sign} tintColor={buttonColors.iconsSafeWhite} />
        )}
        chosen={kind}
        itemCount={11}
        onChoose={({ id }) => onKind(id)}
      />
      {coming.map(({ date_of_collect, building_type_id }) => (
        <KindCard
          key={`${date_of_collect} ${building_type_id}`}
          typeId={kind?.id ?? 0}
          style={{ backgroundColor: shapes.semitransparentBorder }}
        >
          <DayLine day={date_of_collect} weekdays={t("day_names_1")} months={t("month_names_gen")} />
          <Text kind="strong">{kind?.name}</Text>
        </KindCard>
      ))}
      {coming.length === 0 && (
        <Text kind="body" style={styles.empty}>
          {t.text("calendar.empty", "wastes")}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 10, paddingTop: 10, paddingBottom: 40 },
  sign: { width: 20, height: 20 },
  empty: { marginTop: 20, textAlign: "center" },
});
