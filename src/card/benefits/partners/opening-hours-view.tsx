import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { useTime } from "@/ui/screen/use-time";
import { Text } from "@/ui/text";
import { isOpenAt, type WeeklyHours } from "./opening-hours";
import type { PartnerRecord } from "./partner";

type Open = Pick<PartnerRecord, "hours" | "is_open_24_7">;

/** Whether a partner is open now, if that is known; one word in a list. */
export function OpenNow({ hours, is_open_24_7, isBrief }: Open & { isBrief?: boolean }) {
  const { t } = useLang("cards");
  const now = useTime(60_000);
  const isOpen = is_open_24_7 || isOpenAt(hours, now);
  if (isOpen === undefined) return null;
  if (!isOpen)
    return (
      <Text kind="small" colour="red">
        {t.text("closed").toUpperCase()}
      </Text>
    );
  return (
    <Text kind="small" colour="green">
      {t.text(is_open_24_7 ? "opened24_7" : isBrief ? "opened1" : "opened")}
    </Text>
  );
}

/** Whether a partner is open now. A tap shows the hours of the whole week. */
export function OpeningHoursView({ hours, is_open_24_7 }: Open) {
  const { t } = useLang("cards");
  const [isShown, setShown] = useState(false);
  const now = <OpenNow hours={hours} is_open_24_7={is_open_24_7} />;
  if (is_open_24_7 || isOpenAt(hours) === undefined) return now;
  return (
    <View>
      <Pressable
        role="button"
        aria-expanded={isShown}
        hitSlop={13}
        onPress={() => setShown(!isShown)}
        style={styles.now}
      >
        {now}
        <Icon
          picture={isShown ? "common/arrow-up" : "common/arrow-down"}
          style={styles.arrow}
          tintColor="#8a97a6"
        />
      </Pressable>
      {isShown && <Week hours={hours} closed={t.text("closed")} />}
    </View>
  );
}

function Week({ hours, closed }: { hours: WeeklyHours; closed: string }) {
  const { t } = useLang("common");
  const days = t("day_names_1", "common") as readonly string[];
  return (
    <View style={styles.week}>
      {days.map((name, index) => {
        const [from, to] = [hours[`${index + 1}_from`], hours[`${index + 1}_to`]];
        return (
          <View key={name} style={styles.day}>
            <Text kind="small" style={styles.name}>
              {name}
            </Text>
            <Text kind="small" colour={from && to ? "light" : "red"}>
              {from && to ? `${from} - ${to}` : closed}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  now: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", gap: 8 },
  arrow: { width: 15, height: 15 },
  week: { marginTop: 10, gap: 4 },
  day: { flexDirection: "row", gap: 10 },
  name: { width: 110 },
});
