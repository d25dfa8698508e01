import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { getDays, getMonths } from "@/common";
import { toggled } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { Busy } from "@/ui/answer/busy";
import { together } from "@/ui/answer/together";
import { today } from "@/ui/calendar";
import { LayoutStyles } from "@/ui/styles";
import { KindRow } from "../sorting/kind-row";
import { useKinds } from "../sorting/queries";
import { DayLine } from "./day-line";
import { nextPickups } from "./pickups";
import { type Home, useHome, useSchedule } from "./queries";

/** The next pickup of each kind of waste in the user's district. */
export function NextPickups() {
  const { data: home } = useHome(false);
  return home ? <Days home={home} /> : <Busy />;
}

function Days({ home }: { home: Home }) {
  const answer = together(useKinds(), useSchedule(home));
  const [open, setOpen] = useState<readonly number[]>([]);
  return (
    <Awaited answer={answer}>
      {([kinds, days]) => {
        const next = nextPickups(days, today());
        return (
          <ScrollView contentContainerStyle={[styles.page, LayoutStyles.get().fieldsContainer]}>
            {kinds.map((kind) => {
              const day = next.get(kind.id);
              if (!day) return null;
              return (
                <KindRow
                  key={kind.id}
                  kind={kind}
                  above={<DayLine day={day} weekdays={getDays()} months={getMonths()} />}
                  isOpen={open.includes(kind.id)}
                  onPress={() => setOpen(toggled(open, kind.id))}
                />
              );
            })}
          </ScrollView>
        );
      }}
    </Awaited>
  );
}

const styles = StyleSheet.create({ page: { gap: 10, paddingTop: 20, paddingBottom: 40 } });
