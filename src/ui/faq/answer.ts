/** The HTML of an answer: texts are paragraphs, lists are bulleted. An answer in one piece is one paragraph. */
export function processLists(answer: unknown): string {
  let html = "";
  let isAfterText = false;
  for (const entry of Array.isArray(answer) ? answer : [answer]) {
    const isList = Array.isArray(entry) && entry.length > 0;
    if (typeof entry !== "string" && !isList) continue;
    if (isAfterText) html += "<br/>";
    html += isList ? `<ul>${entry.map((point) => `<li>${point}</li>`).join("")}</ul>` : entry;
    isAfterText = !isList;
  }
  return `<html>${html}</html>`;
}
