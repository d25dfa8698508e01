export type Run = { kind: "plain" | "bold"; text: string } | { kind: "link"; text: string; address: string };

/**
 * Takes a text apart at its markers: `<b>bold</b>` and `<a>address</>label</a>`. Markers aren't nested. Where a closing
 * marker is missing, the rest is shown as it stands: editors at the city type these texts by hand.
 */
export function runsOf(text: string): Run[] {
  const runs: Run[] = [];
  let rest = text;
  for (;;) {
    const opening = /<([ab])>/.exec(rest);
    const from = (opening?.index ?? 0) + 3;
    const to = opening ? rest.indexOf(`</${opening[1]}>`, from) : -1;
    if (!opening || to < 0) break;
    runs.push({ kind: "plain", text: rest.slice(0, opening.index) });
    const content = rest.slice(from, to);
    runs.push(opening[1] === "b" ? { kind: "bold", text: content } : link(content));
    rest = rest.slice(to + 4);
  }
  runs.push({ kind: "plain", text: rest });
  return runs.filter((run) => run.text);
}

function link(content: string): Run {
  const [address = "", label = ""] = content.split("</>");
  return { kind: "link", text: label, address };
}
