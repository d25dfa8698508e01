import { useState } from "react";
import { StyleSheet } from "react-native";
import { settings } from "@/common";
import { WebView } from "@/platform/web-view";
import { useLang } from "@/services/context";
import { useOpened } from "@/ui/pages";
import { useIsThere, useScreen } from "@/ui/screen/use-screen";
import { type Attachment, fileName } from "./notice";

/** The viewer often fails at first, so it is loaded up to so many times. */
const MOST_RELOADS = 6;
const HALF_SIZE = "initial-scale=0.5, maximum-scale=0.5, user-scalable=0";

/** Shows a document in an online viewer. */
export function AttachmentView({ attachment }: { attachment: Attachment }) {
  const { t } = useLang("alerts");
  const { setAlert } = useScreen();
  const { back } = useOpened();
  const isThere = useIsThere();
  const [reloads, setReloads] = useState(0);
  const fail = (count = "") =>
    setAlert({
      alert: t.text("ETO_ATTACHEMENT_WEBVIEW_ERROR") + count,
      onSettled: () => isThere() && back(),
    });
  const check = (title: string | undefined) => {
    // Without a title, the viewer hasn't loaded the document.
    if (title !== "") return;
    if (reloads < MOST_RELOADS) setReloads(reloads + 1);
    else fail(`(${reloads})`);
  };
  return (
    <WebView
      key={reloads}
      address={`${settings.documentViewer}?embedded=true&url=${encodeURIComponent(attachment.name)}`}
      label={fileName(attachment)}
      viewport={HALF_SIZE}
      style={styles.page}
      onLoad={check}
      onError={() => fail()}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
