import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Text } from "@/ui/text";
import { Panel } from "./panel";
import type { VehicleZone } from "./vehicles";

/** The rules for leaving a vehicle in a zone. */
export function ZonePanel({ zone, onHide }: { zone: VehicleZone; onHide: () => void }) {
  const { t } = useLang("transport");
  const { type, initialFee, finalFee } = zone;
  // Some zones have only a number for a name.
  const name = Number(zone.name) > 0 ? "" : (zone.name ?? "");
  const meaning = t("zone_types")[type ?? -1] ?? "";
  return (
    <Panel label={name || meaning} start={121} onHide={onHide}>
      {name !== "" && (
        <Text kind="entry" role="heading">
          {name}
        </Text>
      )}
      <View style={styles.row}>
        <Text kind="small" style={styles.meaning}>
          {meaning}
        </Text>
        <View>
          {initialFee && <Text kind="small">{`initialFee: ${initialFee} zl`}</Text>}
          {finalFee && <Text kind="small">{`finalFee: ${finalFee} zl`}</Text>}
        </View>
      </View>
    </Panel>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-between", gap: 16 },
  meaning: { flex: 1 },
});
