import type { Reply as Came, RequestOptions } from "@/services/http";

type Key = number | string;

interface Feed<Reply> {
  getInitial: (options: RequestOptions) => Promise<Came<Reply>>;
  getUpdate: (key: Key, options: RequestOptions) => Promise<Came<Reply>>;
}

/** Everything once; whoever has a key is told what has changed since. */
export async function askForNews<Reply>(
  feed: Feed<Reply & { message?: string }>,
  key: Key | undefined,
  options: RequestOptions,
) {
  if (key !== undefined) {
    const reply = await feed.getUpdate(key, options);
    // After hours, the city may not remember the key any more.
    if (!reply.data?.message) return reply;
  }
  return feed.getInitial(options);
}
