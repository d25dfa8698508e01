import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Card } from "@/ui/list/card";
import { Text } from "@/ui/text";
import { ReportDetails } from "./details";
import { iconOf, type Report } from "./report";
import { Status } from "./status";

interface Props {
  report: Report;
  width: number;
  isOpen: boolean;
  onToggle: (id: Report["id"]) => void;
}

/** A report in a list, as a few lines or opened in place. */
export const ReportRow = memo(function ReportRow({ report, width, isOpen, onToggle }: Props) {
  const toggle = () => onToggle(report.id);
  return (
    <Card style={[styles.row, { width }]}>
      {isOpen ? (
        <ReportDetails id={report.id} mode="list" />
      ) : (
        <Pressable style={styles.brief} onPress={toggle} tabIndex={-1}>
          <Category report={report} />
          <Lines report={report} />
        </Pressable>
      )}
      <Toggle isOpen={isOpen} id={report.id} onPress={toggle} />
    </Card>
  );
});

function Category({ report }: { report: Report }) {
  const { t } = useLang("fillings");
  const icon = iconOf(report);
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <View style={[styles.category, { backgroundColor: shapes.semitransparentBorder }]}>
      {icon && <Icon picture={icon} style={styles.categoryIcon} />}
      <Text kind="small" style={styles.centred}>
        {t.word("categories", report.category_parent?.trim())}
      </Text>
    </View>
  );
}

function Lines({ report }: { report: Report }) {
  const { t } = useLang("fillings");
  return (
    <View style={styles.lines}>
      <Text kind="small">{`ID: #${report.id}`}</Text>
      <View style={styles.date}>
        <Icon picture="common/calendar" style={styles.dateIcon} />
        <Text kind="small">{report.date}</Text>
      </View>
      <Text kind="small">{report.local_address}</Text>
      <Text kind="body" colour="blueLight">
        {t.word("categories", report.category?.trim())}
      </Text>
      <Status status={report.status} />
    </View>
  );
}

function Toggle({ isOpen, id, onPress }: { isOpen: boolean; id: Report["id"]; onPress: () => void }) {
  const { t } = useLang("common");
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <Pressable
      role="button"
      aria-label={`${t.text(isOpen ? "acc_close" : "acc_open")} ${id}`}
      aria-expanded={isOpen}
      onPress={onPress}
      hitSlop={6}
      style={[
        styles.toggle,
        { backgroundColor: shapes.backgroundColor, borderColor: shapes.blueBorderColorSemitransparent },
      ]}
    >
      <Icon picture={isOpen ? "common/arrow-up" : "common/arrow-down"} style={styles.arrow} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: "center", marginBottom: 34, borderRadius: 15 },
  brief: { minHeight: 170, flexDirection: "row" },
  category: {
    width: 112,
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    padding: 6,
    borderTopLeftRadius: 15,
    borderBottomLeftRadius: 15,
  },
  categoryIcon: { width: 40, height: 40 },
  lines: {
    flex: 1,
    justifyContent: "center",
    gap: 5,
    paddingHorizontal: 12,
    paddingTop: 14,
    paddingBottom: 26,
  },
  date: { flexDirection: "row", alignItems: "center", gap: 6 },
  dateIcon: { width: 15, height: 15 },
  centred: { textAlign: "center" },
  toggle: {
    position: "absolute",
    bottom: -18,
    alignSelf: "center",
    width: 36,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 18,
  },
  arrow: { width: 18, height: 18 },
});
