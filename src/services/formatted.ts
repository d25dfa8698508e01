import { list, text } from "./replies";

/** The city's format for long texts: lists of texts, and of further lists. `FormattedText` draws it. */
export type Formatted = string | readonly Formatted[];

export function formatted(sent: unknown, faults: string[]): Formatted | undefined {
  if (!sent || typeof sent !== "object") return text(sent, faults);
  const parts: readonly Formatted[] = list(formatted)(sent, faults);
  return parts.length > 0 ? parts : undefined;
}
