/** A refusal: one text, or texts by field. */
export interface ServerMessage {
  type?: string;
  content?: unknown;
}

interface FieldError {
  /** The field of the form that it belongs to, if any. */
  field?: string;
  text: string;
}

/** All texts within a list or record, however deep. */
function textsIn(value: unknown): string[] {
  if (value && typeof value === "object") return Object.values(value).flatMap(textsIn);
  return typeof value === "string" && value ? [value] : [];
}

/** The texts of a message's content, in the order of its fields. */
export function errorsIn(content: unknown): FieldError[] {
  if (!content || typeof content !== "object" || Array.isArray(content))
    return textsIn(content).map((text) => ({ text }));
  return Object.entries(content).flatMap(([field, texts]) => textsIn(texts).map((text) => ({ field, text })));
}
