import type { Reply, RequestOptions } from "@/services/http";
import type { Id } from "@/services/values";
import { refusalIn } from "./refused";

interface Feed {
  getInitial: (options: RequestOptions) => Promise<Reply<unknown>>;
  getUpdate: (key: Id, options: RequestOptions) => Promise<Reply<unknown>>;
}

/**
 * For lists of which the server sends only the changes. Without a `key`, it sends everything; the answer has the key
 * for the next request.
 */
export async function askForChanges(feed: Feed, key: Id | undefined, options: RequestOptions) {
  if (key !== undefined) {
    const reply = await feed.getUpdate(key, options);
    // After some hours, the city no longer knows the key.
    if (!refusalIn(reply.data)) return reply;
  }
  return feed.getInitial(options);
}
