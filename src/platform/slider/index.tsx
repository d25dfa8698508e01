import { useEffect, useRef, useState } from "react";
import type { SliderProps } from "./types";

const STYLE = `
  .slider { appearance: none; width: 100%; height: 44px; margin: 0; background: none; }
  .slider::-webkit-slider-runnable-track {
    height: 2px; background: linear-gradient(to right, var(--track) var(--place), var(--rest) var(--place));
  }
  .slider::-webkit-slider-thumb {
    appearance: none; width: 20px; height: 20px; margin-top: -9px; border-radius: 10px; background: var(--colour);
  }`;

/** The browser's own slider also takes the arrow keys. */
export function Slider(props: SliderProps) {
  const { label, value, min, max, onChange, onRelease, colour, restColour, hasClearTrack, disabled } = props;
  const field = useRef<HTMLInputElement>(null);
  const [moving, setMoving] = useState(value);
  const [given, setGiven] = useState(value);
  if (value !== given) {
    setGiven(value);
    setMoving(value);
  }
  // React's change event comes with each step; the browser's comes when the thumb is released.
  useEffect(() => {
    const input = field.current;
    const release = () => input && onRelease(Number(input.value));
    input?.addEventListener("change", release);
    return () => input?.removeEventListener("change", release);
  }, [onRelease]);
  const faint = hasClearTrack ? "transparent" : `color-mix(in srgb, ${colour} 50%, transparent)`;
  const look = {
    "--colour": colour,
    "--track": restColour ? colour : faint,
    "--rest": restColour ?? faint,
    "--place": `${(100 * (moving - min)) / (max - min)}%`,
  };
  return (
    <>
      <style>{STYLE}</style>
      <input
        ref={field}
        type="range"
        className="slider"
        aria-label={label}
        {...{ min, max, disabled }}
        value={moving}
        onChange={({ target }) => {
          setMoving(Number(target.value));
          onChange?.(Number(target.value));
        }}
        style={look as object}
      />
    </>
  );
}
