export interface StillRequest {
  /** From the video's start. */
  milliseconds: number;
  /** In pixels; the height follows in proportion. */
  width: number;
  /** Of the JPEG, from 0 to 1. */
  quality: number;
}
