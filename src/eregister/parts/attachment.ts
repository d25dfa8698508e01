import { openLink } from "@/services/links";
import { record, text } from "@/services/replies";
import { useIsThere } from "@/ui/screen/use-screen";
import type { LibrusClient } from "../client/client";
import { usePupil } from "../data/use-register";

/** The address at which a file can be opened, or `undefined` if the register refuses. */
async function tryGetMessageAttachement(client: LibrusClient, url: string): Promise<string | undefined> {
  const { DownloadUrl } = await client.get(url, record({}, { DownloadUrl: text }));
  return DownloadUrl || undefined;
}

/** Opens a file in another app, unless the user has left the page before its address came. */
export function useFileOpener() {
  const { client } = usePupil();
  const isThere = useIsThere();
  return async (url: string) => {
    const address = await tryGetMessageAttachement(client, url).catch(() => undefined);
    if (address && isThere()) await openLink(address);
  };
}
