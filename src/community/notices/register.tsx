import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Text } from "@/ui/text";
import { dateOf, dayOf, momentOf, type Notice } from "./notice";

const UNKNOWN = "\u2212";

interface Props {
  notice: Notice;
  translated: (text: string | undefined) => string | undefined;
}

/** Who wrote, changed and published a notice, and when. */
export function Register({ notice, translated }: Props) {
  const { t } = useLang("eto");
  const { shapes, fontColors } = useCurrentTheme().themeStyles;
  const { summary, last_change, changes } = notice.changes_history ?? {};
  const rows = [
    ["service", t.text("change.morvik")],
    ["responsible", summary?.responsible_person],
    ["provider", notice.author],
    ["last_mod", last_change?.create_author],
    ["initial", dateOf(summary?.date_of_manufacture) ?? UNKNOWN],
    ["publicity", dateOf(summary?.published_date) ?? UNKNOWN],
    ["last_act", dayOf(notice.update_date) ?? UNKNOWN],
  ] as const;
  return (
    <>
      <View style={styles.rows}>
        {rows.map(
          ([label, value]) => value && <Row key={label} label={t.text(`change.${label}`)} value={value} />,
        )}
      </View>
      {Boolean(changes?.length) && (
        <View style={[styles.history, { backgroundColor: fontColors.blueLight }]}>
          <Text kind="entry" style={{ color: shapes.backgroundColor }}>{`${t.text("change.history")}:`}</Text>
        </View>
      )}
      {changes?.map(({ created_at, action, author }, place) => (
        <View
          key={`${created_at} ${action}`}
          style={[
            styles.rows,
            styles.change,
            place % 2 === 0 && { backgroundColor: shapes.etoTable2BlueBackground },
          ]}
        >
          <Row label={t.text("change.date")} value={momentOf(created_at)} />
          <Row label={t.text("change.action")} value={translated(action)} />
          <Row label={t.text("change.person")} value={author} />
        </View>
      ))}
    </>
  );
}

function Row({ label, value }: { label: string; value?: string }) {
  return (
    <View>
      <Text kind="body" colour="blueLight">{`${label}:`}</Text>
      <Text kind="body" weight="thin">
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 12, paddingHorizontal: 20 },
  history: { height: 50, justifyContent: "center", paddingHorizontal: 20 },
  change: { marginTop: -12, paddingVertical: 12 },
});
