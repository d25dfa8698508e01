import { type RequestOptions, type Result, replyData } from "@/services/http";

type Key = number | string;

interface Feed<Reply> {
  getInitial: (options: RequestOptions) => Promise<Result<Reply>>;
  getUpdate: (key: Key, options: RequestOptions) => Promise<Result<Reply>>;
}

/** Everything once; whoever has a key is told what has changed since. */
export async function askForNews<Reply>(
  feed: Feed<Reply & { message?: string }>,
  key: Key | undefined,
  options: RequestOptions,
) {
  if (key !== undefined) {
    const result = await feed.getUpdate(key, options);
    // After hours, the city may not remember the key any more.
    if (!replyData(result)?.message) return result;
  }
  return feed.getInitial(options);
}
