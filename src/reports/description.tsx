import type { PictureName } from "@assets/pictures";
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { Fact } from "@/ui/fact";
import { Icon } from "@/ui/icon";
import { MapInPage } from "@/ui/map/map-in-page";
import { useScreen } from "@/ui/screen/use-screen";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";
import { sayLocationIsOff } from "./messages";
import { iconOf, isPlaced, locationOf, type Report } from "./report";
import { Status } from "./status";

/** The contents of a report, with its place on a map. In a list, the map opens on request. */
export function Description({ report, isInList }: { report: Report; isInList: boolean }) {
  const { t } = useLang("fillings");
  const { buttonColors } = useCurrentTheme().themeStyles;
  const { name } = useScreen();
  const [isMapOpen, setIsMapOpen] = useState(!isInList);
  const categories = [report.category_parent, report.category]
    .filter(Boolean)
    .map((word) => t.word("categories", word))
    .join(" - ");
  const icon = iconOf(report);
  return (
    <>
      <View style={styles.head}>
        <View style={styles.grow}>
          <Text kind="body">{`${t.text("num")}: ${report.id}`}</Text>
          <View style={styles.date}>
            <Icon picture="common/calendar" style={styles.icon} />
            <Text kind="body" style={styles.grow}>
              {report.date}
            </Text>
          </View>
        </View>
        <View style={styles.status}>
          <Text kind="body">{`${t.text("status")}:`}</Text>
          <Status status={report.status} kind="body" />
        </View>
      </View>
      <Item icon="common/edit" label={t.text("descr")} text={report.text} />
      <Item icon="common/location" label={t.text("address")} text={report.address}>
        {isInList && isPlaced(report) && (
          <Pressable
            role="button"
            aria-label={t.text("acc_location", "common")}
            aria-expanded={isMapOpen}
            onPress={() => setIsMapOpen(!isMapOpen)}
            style={[styles.locate, { borderColor: buttonColors.icons }]}
          >
            <Icon picture="map/open" style={styles.locateIcon} />
          </Pressable>
        )}
      </Item>
      {isMapOpen && isPlaced(report) && (
        <View style={styles.map}>
          <MapInPage
            place={locationOf(report)}
            name={report.address}
            height={200}
            onServiceOff={() => sayLocationIsOff(name)}
          />
        </View>
      )}
      <View style={styles.item}>
        {icon && <Icon picture={icon} style={styles.icon} />}
        <Text kind="body" style={styles.grow}>
          {categories}
        </Text>
      </View>
      {report.comment ? (
        <Item icon="common/comment" label={`${t.text("comment")}:`} text={report.comment} />
      ) : null}
    </>
  );
}

interface ItemProps {
  icon: PictureName;
  label: string;
  text?: string;
  children?: ReactNode;
}

function Item({ icon, label, text, children }: ItemProps) {
  return (
    <View style={styles.item}>
      <Icon picture={icon} style={styles.icon} />
      <Fact label={label} value={text} style={styles.grow} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  map: { marginTop: 20 },
  head: { flexDirection: "row", gap: 8, paddingHorizontal: EDGE, paddingTop: 20 },
  status: { maxWidth: "45%" },
  date: { flexDirection: "row", alignItems: "center", gap: 12, marginTop: 4 },
  item: { flexDirection: "row", gap: 12, paddingHorizontal: EDGE, paddingTop: 20 },
  icon: { width: 20, height: 20 },
  grow: { flex: 1 },
  locate: {
    width: 50,
    height: 50,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 25,
  },
  locateIcon: { width: 26, height: 26 },
});
