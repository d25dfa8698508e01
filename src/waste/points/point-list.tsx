import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { toggled } from "@/services/values";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";
import type { CollectionPoint } from "./queries";

interface Props {
  points: readonly CollectionPoint[];
  /** The positions of the open points. */
  open: readonly number[];
  onOpen: (open: readonly number[]) => void;
}

export function PointList({ points, open, onOpen }: Props) {
  return points.map((point, place) => (
    <Row
      // biome-ignore lint/suspicious/noArrayIndexKey: what is open is known by its place
      key={place}
      point={point}
      isOpen={open.includes(place)}
      onPress={() => onOpen(toggled(open, place))}
    />
  ));
}

function Row({ point, isOpen, onPress }: { point: CollectionPoint; isOpen: boolean; onPress: () => void }) {
  const { t } = useLang("wastes");
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <View style={[styles.row, { borderColor: shapes.lighterSemitransparentBorder }]}>
      <Pressable role="button" aria-expanded={isOpen} onPress={onPress} style={styles.head}>
        <Text kind="entry" style={styles.title}>
          {point.title}
        </Text>
        <Icon picture={isOpen ? "common/arrow-up" : "common/arrow-down"} style={styles.arrow} />
      </Pressable>
      {isOpen && (
        <View style={styles.details}>
          {(["address", "hours", "description"] as const).map((detail) => (
            <View key={detail}>
              <Text kind="body" colour="blueLight">
                {t.text(`pszok.${detail}`)}
              </Text>
              <Text kind="body">{point[detail]}</Text>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1 },
  head: { minHeight: 56, flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 8 },
  title: { flex: 1 },
  arrow: { width: 25, height: 25 },
  details: { gap: 12, paddingBottom: 16 },
});
