/**
 * Makes an editor's HTML fit for the renderer. The order counts: each step works on what the one before has left.
 */
export function prepareHtml(html: string, language: string): string {
  let text = html.includes("<html>") ? html : `<body>${html}</body>`;
  // Machine translation puts a period after these tags.
  if (language !== "pl")
    for (const tag of ["</li>", "</ol>", "<ol>"]) text = text.replace(new RegExp(`${tag}\\.+`, "g"), tag);
  text = text.replaceAll('target="blank"', "");
  return markInLists(markInLists(text, "iframe"), "img");
}

/** A tile within a bulleted list has less room; its element says so by the attribute `inul`. */
function markInLists(text: string, tag: string): string {
  const count = (part: string, of: string) => part.split(of).length - 1;
  return text.replaceAll(`<${tag} `, (opening, at: number) => {
    const before = text.slice(0, at);
    return count(before, "<ul") > count(before, "</ul") ? `<${tag} inul="1" ` : opening;
  });
}
