import { addZero } from "@/services/text";

/** Of a film, in minutes and seconds. */
export function formatTime(seconds: number, duration: number): string {
  const whole = Math.floor(Math.min(Math.max(seconds, 0), duration)) || 0;
  return [Math.floor(whole / 60), whole % 60].map(addZero).join(":");
}
