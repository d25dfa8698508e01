import type { Reply as Came, RequestOptions } from "@/services/http";

type Key = number | string;

interface Feed<Reply> {
  getInitial: (options: RequestOptions) => Promise<Came<Reply>>;
  getUpdate: (key: Key, options: RequestOptions) => Promise<Came<Reply>>;
}

/**
 * For lists of which the server sends only the changes. Without a `key`, it sends everything; the answer has the key
 * for the next request.
 */
export async function askForChanges<Reply>(
  feed: Feed<Reply & { message?: string }>,
  key: Key | undefined,
  options: RequestOptions,
) {
  if (key !== undefined) {
    const reply = await feed.getUpdate(key, options);
    // After some hours, the city no longer knows the key.
    if (!reply.data?.message) return reply;
  }
  return feed.getInitial(options);
}
