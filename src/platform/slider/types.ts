export interface SliderProps {
  /** What the value is, for screen readers. */
  label: string;
  value: number;
  /** What a value means, where the number says little. */
  wordOf?: (value: number) => string;
  min: number;
  max: number;
  /** While the thumb moves, a whole step at a time. */
  onChange?: (value: number) => void;
  /** When the person lets go. */
  onRelease: (value: number) => void;
  colour: string;
  /** Of the track behind the thumb, where it differs from the part before it. */
  restColour?: string;
  /** The host draws the track. */
  hasClearTrack?: boolean;
  disabled?: boolean;
}
