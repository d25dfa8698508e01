import { safeTrim } from "./words";

/** Why the server refused: one text, or texts for each field. */
export interface ServerMessage {
  type?: string;
  content?: unknown;
}

interface Objection {
  /** The field of the form that it is about, if any. */
  field?: string;
  text: string;
}

/** What the server objects to, in its order. */
export function objectionsIn(content: unknown): Objection[] {
  if (typeof content === "string") return [{ text: content }];
  if (!content || typeof content !== "object") return [];
  return Object.entries(content).flatMap(([field, texts]) =>
    (texts && typeof texts === "object" ? Object.values(texts) : [texts]).flatMap((text) =>
      typeof text === "string" ? [{ field, text }] : [],
    ),
  );
}

/** The same as sentences one after the other; false when there is nothing to say. */
export function collectMessageErrors({ type, content }: ServerMessage): string | false {
  if (type !== "error") return false;
  return (
    objectionsIn(content)
      .map(({ text }) => sentence(text))
      .join("") || false
  );
}

function sentence(text: string) {
  const trimmed = safeTrim(text);
  return `${trimmed}${!trimmed || trimmed.endsWith(".") ? "" : "."} `;
}
