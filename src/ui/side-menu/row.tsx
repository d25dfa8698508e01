import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import type { Destination } from "@/services/routes";
import { Pressable } from "../button/pressable";
import { Icon } from "../icon";
import { Separator } from "../separator";
import { Text } from "../text";
import type { Entry } from "./entries";

interface Props {
  entry: Entry;
  unread?: number;
  open: (...to: Destination) => void;
}

/** One service of the city. If it has entries of its own, the row opens and closes in place. */
export function Row({ entry, unread = 0, open }: Props) {
  const [isExpanded, setExpanded] = useState(false);
  const { shapes } = useCurrentTheme().themeStyles;
  const { label, icon, entries, to } = entry;
  return (
    <>
      <Separator />
      <View style={[styles.group, isExpanded && { backgroundColor: shapes.backgroundColor }]}>
        <Pressable
          role="button"
          aria-expanded={entries && isExpanded}
          aria-label={unread > 0 ? `${label}, ${unread}` : label}
          onPress={() => (to ? open(...to()) : setExpanded(!isExpanded))}
          style={styles.row}
        >
          <Icon picture={icon} style={styles.icon} />
          <Text weight="thin" colour="light" style={styles.label}>
            {label}
          </Text>
          {unread > 0 && (
            <View style={[styles.badge, { backgroundColor: shapes.red }]}>
              <Text weight="semibold" colour="inRed" style={styles.number}>
                {unread}
              </Text>
            </View>
          )}
          {entries && <Icon picture={isExpanded ? "common/minus" : "common/plus"} style={styles.mark} />}
        </Pressable>
        {isExpanded &&
          entries?.map((one) => (
            <Pressable key={one.label} role="button" onPress={() => open(...one.to())} style={styles.entry}>
              <Text weight="thin" colour="light" style={styles.entryLabel}>
                {one.label}
              </Text>
            </Pressable>
          ))}
      </View>
    </>
  );
}

const ICON = 28;
const GAP = 16;

const styles = StyleSheet.create({
  group: { marginVertical: 2, borderRadius: 12 },
  row: { minHeight: 52, flexDirection: "row", alignItems: "center", gap: GAP, paddingHorizontal: 8 },
  icon: { width: ICON, height: ICON },
  label: { flex: 1, fontSize: 21, lineHeight: 26 },
  badge: { width: 30, height: 30, alignItems: "center", justifyContent: "center", borderRadius: 15 },
  number: { fontSize: 14 },
  mark: { width: 20, height: 20 },
  entry: { minHeight: 46, justifyContent: "center", paddingLeft: 8 + ICON + GAP, paddingRight: 16 },
  entryLabel: { fontSize: 17, lineHeight: 22 },
});
