import { safeTrim } from "./words";

/** Why the server refused: one text, or texts for each field. */
export interface ServerMessage {
  type?: string;
  content?: unknown;
}

/** All that the server objects to, as sentences one after the other; false when there is nothing to say. */
export function collectMessageErrors({ type, content }: ServerMessage): string | false {
  if (type !== "error" || !content) return false;
  const fields = typeof content === "object" ? Object.values(content) : [content];
  const texts = fields.flatMap((field) =>
    field && typeof field === "object" ? Object.values(field) : field,
  );
  const sentences = texts.filter((text) => typeof text === "string").map(sentence);
  return sentences.join("") || false;
}

function sentence(text: string) {
  const trimmed = safeTrim(text);
  return `${trimmed}${!trimmed || trimmed.endsWith(".") ? "" : "."} `;
}
