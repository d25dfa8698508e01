import { openLink } from "@/services/links";
import { useIsThere } from "@/ui/screen/use-screen";
import type { LibrusClient } from "../client/client";
import { usePupil } from "../data/use-register";

/** Where a file of a message or of homework can be opened; nothing when the register doesn't give it. */
async function tryGetMessageAttachement(client: LibrusClient, url: string): Promise<string | undefined> {
  const { DownloadUrl } = await client.get<{ DownloadUrl: string }>(url);
  return DownloadUrl || undefined;
}

/** Opens a file in another app, unless the person has gone on before the register said where it is. */
export function useFileOpener() {
  const { client } = usePupil();
  const isThere = useIsThere();
  return async (url: string) => {
    const address = await tryGetMessageAttachement(client, url).catch(() => undefined);
    if (address && isThere()) await openLink(address);
  };
}
