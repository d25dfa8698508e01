// biome-ignore lint/suspicious/noExplicitAny: what a server sends is known to the caller alone
export interface Reply<Data = any> {
  status: number;
  headers: Record<string, string>;
  /** The body: read as JSON when it is JSON, else its text. */
  data: Data;
  /** What was asked for, without its conditions: GET https://…/contents/posts */
  asked?: string;
  /** The request was meant to change something at the city. */
  changes?: boolean;
}

/** Fields as an HTML form sends them, with nested records and lists as name[field] and name[0]. */
export const formEncoded = (fields: object): string =>
  pairsIn(fields)
    .map((pair) => pair.map(encodeURIComponent).join("="))
    .join("&");

const pairsIn = (fields: object, within = ""): [name: string, value: string][] =>
  Object.entries(fields).flatMap(([key, value]) => {
    const name = within ? `${within}[${key}]` : key;
    if (value === undefined) return [];
    return value && typeof value === "object" ? pairsIn(value, name) : [[name, String(value ?? "")]];
  });

/** Sends a request once. Gives the reply, whatever its status; throws when none comes. */
export async function send(
  method: string,
  url: string,
  body: string | FormData | undefined,
  headers: Record<string, string>,
  signal: AbortSignal,
): Promise<Reply> {
  const answer = await fetch(url, {
    method,
    signal,
    body,
    // Android would keep answers and cookies on its disk, unencrypted. There `fetch` ignores the option `cache`.
    headers: { ...headers, "Cache-Control": "no-store" },
    credentials: "omit",
  });
  const text = await answer.text();
  return {
    status: answer.status,
    headers: Object.fromEntries(answer.headers.entries()),
    data: parsed(text),
    asked: `${method} ${url.split("?")[0]}`,
  };
}

function parsed(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
