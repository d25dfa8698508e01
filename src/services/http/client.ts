// biome-ignore lint/suspicious/noExplicitAny: what a server sends is known to the caller alone
export interface Reply<Data = any> {
  status: number;
  headers: Record<string, string>;
  /** The body: read as JSON when it is JSON, else its text. */
  data: Data;
  /** The request was to change something at the city, not only to ask. */
  changes?: boolean;
}

/** A request that got an error status, or no answer at all: then without a `response`. */
export class RequestFailure extends Error {
  /** What the server objects to: a text, a list, or a record by field. */
  refusal?: unknown;
  /** The request was to change something at the city: without an answer it may have done so. */
  changes?: boolean;

  constructor(
    message: string,
    readonly response?: Reply,
  ) {
    super(message);
  }
}

export type Body = string | FormData | object | undefined;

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

/** Sends one request, once. */
export async function send(
  method: string,
  url: string,
  body: Body,
  headers: Record<string, string>,
  signal: AbortSignal,
): Promise<Reply> {
  let answer: Response;
  let text: string;
  try {
    answer = await fetch(url, { method, signal, ...encoded(body, headers) });
    text = await answer.text();
  } catch {
    throw new RequestFailure("No answer");
  }
  const reply = {
    status: answer.status,
    headers: Object.fromEntries(answer.headers.entries()),
    data: parsed(text),
  };
  if (!answer.ok) throw new RequestFailure(`Status ${answer.status}`, reply);
  return reply;
}

function encoded(body: Body, given: Record<string, string>): { body?: string | FormData; headers: Headers } {
  const headers = new Headers(given);
  if (body === undefined) return { headers };
  if (body instanceof FormData) {
    // Only the sender of a multipart form knows the boundary that belongs into this header.
    headers.delete("Content-Type");
    return { body, headers };
  }
  const isText = typeof body === "string";
  if (!headers.has("Content-Type"))
    headers.set("Content-Type", isText ? "application/x-www-form-urlencoded" : "application/json");
  return { body: isText ? body : JSON.stringify(body), headers };
}

function parsed(text: string) {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
