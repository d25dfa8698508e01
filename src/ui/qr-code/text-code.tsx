import { create } from "qrcode";
import { useMemo } from "react";
import Svg, { Path } from "react-native-svg";

/** A bit more than 1: squares that only just touch would show hairlines between them. */
const SIDE = 1.04;

export function TextCode({ text, side }: { text: string; side: number }) {
  const { size, squares } = useMemo(() => {
    const { size, data } = create(text).modules;
    const places = Array.from(data, (isDark, place) => (isDark ? place : -1)).filter((place) => place >= 0);
    const squares = places.map(
      (place) => `M${place % size} ${Math.floor(place / size)}h${SIDE}v${SIDE}h-${SIDE}z`,
    );
    return { size, squares: squares.join("") };
  }, [text]);
  return (
    <Svg width={side} height={side} viewBox={`0 0 ${size} ${size}`}>
      <Path d={squares} />
    </Svg>
  );
}
