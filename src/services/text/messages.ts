import { textsIn } from "../values";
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

/** What a message's content says, in the order of its fields. */
export function objectionsIn(content: unknown): Objection[] {
  if (!content || typeof content !== "object" || Array.isArray(content))
    return textsIn(content).map((text) => ({ text }));
  return Object.entries(content).flatMap(([field, texts]) => textsIn(texts).map((text) => ({ field, text })));
}

/** All that the server objects to, as sentences one after the other; false when there is nothing to say. */
export function collectMessageErrors({ type, content }: ServerMessage): string | false {
  const sentences = objectionsIn(content).map(({ text }) => sentence(text));
  return type === "error" && (sentences.join("") || false);
}

function sentence(text: string) {
  const trimmed = safeTrim(text);
  return `${trimmed}${!trimmed || trimmed.endsWith(".") ? "" : "."} `;
}
