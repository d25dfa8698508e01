export interface SliderProps {
  /** The name of the value, for screen readers. */
  label: string;
  value: number;
  min: number;
  max: number;
  /** Called with each step while the thumb moves. */
  onChange?: (value: number) => void;
  /** Called when the thumb is released. */
  onRelease: (value: number) => void;
  colour: string;
  /** The colour of the track behind the thumb, if it differs. */
  restColour?: string;
  /** The track is transparent, because the caller draws one. */
  hasClearTrack?: boolean;
  disabled?: boolean;
}
