import { DateTime } from "luxon";
import { StyleSheet, View } from "react-native";
import Svg, { Circle } from "react-native-svg";
import { useCurrentTheme, useLang } from "@/services/context";
import { useTime } from "@/ui/screen/use-time";
import { Text } from "@/ui/text";

const SIZE = 20;
const STROKE = 2;
const RADIUS = (SIZE - STROKE) / 2;
const LENGTH = 2 * Math.PI * RADIUS;
const STEPS = 20;

interface Props {
  /** When the last answer came. */
  since: number;
  /** How many milliseconds later the next answer is due. */
  every: number;
}

/** A ring that fills until the next answer is due. */
function RefreshRing({ since, every }: Props) {
  const { shapes, buttonColors } = useCurrentTheme().themeStyles;
  const part = Math.min(1, Math.max(0, (useTime(every / STEPS).toMillis() - since) / every));
  const ring = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, strokeWidth: STROKE, fill: "none" };
  return (
    <View aria-hidden>
      <Svg width={SIZE} height={SIZE} style={{ transform: [{ rotate: "-90deg" }] }}>
        <Circle {...ring} stroke={shapes.semitransparentBorder} />
        <Circle
          {...ring}
          stroke={buttonColors.icons}
          strokeDasharray={`${LENGTH}`}
          strokeDashoffset={LENGTH * (1 - part)}
        />
      </Svg>
    </View>
  );
}

/** The time of the last answer, and the ring until the next one. */
export function Refreshed(props: Props) {
  const { t } = useLang("transport");
  return (
    <View style={styles.refreshed}>
      <RefreshRing {...props} />
      <Text kind="small">
        {`${t.text("actualized")}: ${DateTime.fromMillis(props.since).toFormat("HH:mm:ss")}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  refreshed: { flexDirection: "row", alignItems: "center", gap: 8 },
});
