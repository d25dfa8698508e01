import type { LibrusClient } from "./client";

/** Where a file of a message or of homework can be opened; nothing when the register doesn't give it. */
export async function tryGetMessageAttachement(
  client: LibrusClient,
  url: string,
): Promise<string | undefined> {
  const { DownloadUrl } = await client.get<{ DownloadUrl: string }>(url);
  return DownloadUrl || undefined;
}
