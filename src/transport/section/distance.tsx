import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Icon } from "@/ui/icon";
import { Text } from "@/ui/text";

const rounded = (number: number) => Math.round(10 * number) / 10;

interface Props {
  kilometres: number;
  /** The distance by road, not as the crow flies. */
  isRoad?: boolean;
  colour: string;
}

export function Distance({ kilometres, isRoad, colour }: Props) {
  const { t } = useLang("transport");
  const text =
    kilometres < 1
      ? `${rounded(1000 * kilometres)} ${t.text("m")}`
      : `${rounded(kilometres)} ${t.text("km")}`;
  return (
    <View style={styles.row}>
      <Text kind="body" style={{ color: colour }}>{`${t.text(isRoad ? "road" : "distance")}:`}</Text>
      <Icon picture="common/location" style={styles.icon} tintColor={colour} />
      <Text kind="body" style={{ color: colour }}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 6 },
  icon: { width: 20, height: 20 },
});
