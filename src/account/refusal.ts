/** The server's texts, which come in groups, as sentences that follow each other. */
export function sentences(groups: unknown): string {
  if (!groups) return "";
  const texts = typeof groups === "string" ? [groups] : Object.values(groups).flat();
  return texts
    .map((text) => `${text}. `)
    .join("")
    .replaceAll(/(?<=.)\.{2,}/g, ".")
    .trim();
}
