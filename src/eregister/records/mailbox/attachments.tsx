import { pictures as fileTypes } from "@assets/pictures/file-types";
import { useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { type Attachment, useFileOpener } from "../../pupil";

/** The register allows one file in so many seconds. */
const WAIT = 30;

/** Opens the files of messages, one at a time. It keeps the time of the last one while the mailbox is open. */
export function useAttachments() {
  const { t } = useLang("alerts");
  const openFile = useFileOpener();
  const { setAlert } = useScreen();
  const lastOpened = useRef<number>(undefined);
  const [opening, setOpening] = useState<string>();
  const open = async ({ Url }: Attachment) => {
    const now = Math.floor(Date.now() / 1000);
    const passed = now - (lastOpened.current ?? Number.NEGATIVE_INFINITY);
    if (passed < WAIT) {
      const text = t.text("EDUCATION_MESSAGES_ATTACHEMENT_BUSY").replace("NNN", String(WAIT - passed));
      setAlert({ alert: text });
      return;
    }
    lastOpened.current = now;
    setOpening(Url);
    if (!(await openFile(Url))) lastOpened.current = undefined;
    setOpening(undefined);
  };
  return { open, isOpening: ({ Url }: Attachment) => Url === opening };
}

/** By the file's extension, in any other case a document. */
const iconOf = (name: string) =>
  fileTypes[`file/${name.slice(name.lastIndexOf(".") + 1)}`] ?? fileTypes["file/pdf"];

interface RowProps {
  file: Attachment;
  isOpening: boolean;
  onPress: () => void;
}

export function AttachmentRow({ file: { Name = "-" }, isOpening, onPress }: RowProps) {
  return (
    <Pressable
      role="button"
      aria-label={Name}
      aria-busy={isOpening}
      onPress={onPress}
      style={[styles.row, isOpening && styles.opening]}
    >
      <Icon picture={iconOf(Name)} style={styles.icon} />
      <Text kind="body" style={styles.name}>
        {Name}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: "row", alignItems: "center", gap: 12 },
  opening: { opacity: 0.25 },
  icon: { width: 36, height: 36 },
  name: { flexShrink: 1 },
});
