import { textsIn } from "../values";

/** A refusal: one text, or texts by field. */
export interface ServerMessage {
  type?: string;
  content?: unknown;
}

interface Objection {
  /** The field of the form that it is about, if any. */
  field?: string;
  text: string;
}

/** The texts of a message's content, in the order of its fields. */
export function objectionsIn(content: unknown): Objection[] {
  if (!content || typeof content !== "object" || Array.isArray(content))
    return textsIn(content).map((text) => ({ text }));
  return Object.entries(content).flatMap(([field, texts]) => textsIn(texts).map((text) => ({ field, text })));
}
