import { alertTextOf, Refusal } from "@/services/answers";
import { useLang } from "@/services/context";
import { openLink } from "@/services/links";
import { type Read, record, text } from "@/services/replies";
import { useIsThere, useScreen } from "@/ui/screen/use-screen";
import { files } from "../data/lists";
import { usePupil } from "../data/use-register";

const download = record({}, { DownloadUrl: text, errorMessage: text });

/**
 * Opens a file in another app, unless the user has left the page before its address came. Gives false if the register has
 * no file, which a message tells.
 */
export function useFileOpener() {
  const { t } = useLang();
  const { client } = usePupil();
  const { setAlert } = useScreen();
  const isThere = useIsThere();
  return async (url: string): Promise<boolean> => {
    await client.logInIfNeeded();
    const { DownloadUrl, errorMessage } = await client
      .get(url, download)
      .catch(() => ({}) as Read<typeof download>);
    if (DownloadUrl && (!isThere() || (await openLink(DownloadUrl)))) return true;
    const error = errorMessage ? new Refusal(errorMessage) : new Error(files.alert);
    if (isThere()) setAlert({ alert: alertTextOf(t, error) });
    return false;
  };
}
