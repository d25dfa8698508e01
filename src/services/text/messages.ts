import { safeTrim } from "./words";

/** Why the server refused: one text, or texts for each field. */
export interface ServerMessage {
  type?: string;
  content?: unknown;
}

/** The texts of a message's content, in the order of their fields. */
export function messageTexts(content: unknown): string[] {
  const fields = content && typeof content === "object" ? Object.values(content) : [content];
  const texts = fields.flatMap((field) =>
    field && typeof field === "object" ? Object.values(field) : field,
  );
  return texts.filter((text): text is string => typeof text === "string" && text !== "");
}

/** All that the server objects to, as sentences one after the other; false when there is nothing to say. */
export function collectMessageErrors({ type, content }: ServerMessage): string | false {
  return type === "error" && (messageTexts(content).map(sentence).join("") || false);
}

function sentence(text: string) {
  const trimmed = safeTrim(text);
  return `${trimmed}${!trimmed || trimmed.endsWith(".") ? "" : "."} `;
}
