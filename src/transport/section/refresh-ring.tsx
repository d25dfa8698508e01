import { useEffect, useState } from "react";
import { View } from "react-native";
import Svg, { Circle } from "react-native-svg";
import { useCurrentTheme } from "@/services/context";

const SIZE = 20;
const STROKE = 2;
const RADIUS = (SIZE - STROKE) / 2;
const LENGTH = 2 * Math.PI * RADIUS;

interface Props {
  /** When the last answer came. */
  since: number;
  /** How many milliseconds later the next one is due. */
  every: number;
}

/** Fills until the next answer is due. */
export function RefreshRing({ since, every }: Props) {
  const { shapes, buttonColors } = useCurrentTheme().themeStyles;
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);
  const part = Math.min(1, Math.max(0, (now - since) / every));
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
