import NativeSlider from "@react-native-community/slider";
import type { SliderProps } from "./types";

export function Slider(props: SliderProps) {
  const { label, value, min, max, onChange, onRelease, colour, restColour, hasClearTrack, disabled } = props;
  const track = hasClearTrack ? "transparent" : colour;
  return (
    <NativeSlider
      accessibilityLabel={label}
      style={{ width: "100%", height: 44 }}
      value={value}
      minimumValue={min}
      maximumValue={max}
      step={1}
      disabled={disabled}
      onValueChange={onChange}
      onSlidingComplete={onRelease}
      thumbTintColor={colour}
      minimumTrackTintColor={track}
      maximumTrackTintColor={restColour ?? track}
    />
  );
}
