import NativeSlider from "@react-native-community/slider";
import { useRef } from "react";
import type { SliderProps } from "./types";

export function Slider(props: SliderProps) {
  const { label, value, min, max, onChange, onRelease, colour, restColour, hasClearTrack, disabled } = props;
  const isHeld = useRef(false);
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
      onSlidingStart={() => {
        isHeld.current = true;
      }}
      onValueChange={(place) => {
        onChange?.(place);
        // A screen reader or a key changes the value without these two events.
        if (!isHeld.current) onRelease(place);
      }}
      onSlidingComplete={(place) => {
        isHeld.current = false;
        onRelease(place);
      }}
      thumbTintColor={colour}
      minimumTrackTintColor={track}
      maximumTrackTintColor={restColour ?? track}
    />
  );
}
