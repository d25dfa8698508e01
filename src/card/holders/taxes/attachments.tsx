import { getDocumentAsync } from "expo-document-picker";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { sinceBoot } from "@/platform/clock";
import { useCurrentTheme, useLang } from "@/services/context";
import { askForCamera, encodePhoto, getPhoto, type Photo } from "@/services/photos";
import { doNotLockNow } from "@/services/stay-unlocked";
import { AppButton } from "@/ui/button/app-button";
import { IconButton } from "@/ui/button/icon-button";
import type { Form } from "@/ui/form";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { type Entered, MOST_FILES, megabytes, withDocument } from "./evidence";

/** The accepted file types, and their icons. */
const TYPES: Record<string, string> = {
  "image/jpg": "JPG",
  "image/jpeg": "JPG",
  "image/png": "PNG",
  "image/heic": "HEIC",
  "application/pdf": "PDF",
};
const SIDE = 1024;

/** Documents from the phone, and photos of documents. */
export function Attachments({ form }: { form: Form<Entered> }) {
  const { t } = useLang("cards");
  const { shapes } = useCurrentTheme().themeStyles;
  const { pickDocument, takePhoto } = useSources(form);
  const { files } = form.values;
  const isFull = files.length >= MOST_FILES;
  const text = (key: "file_frame_title" | "file_frame_text" | "file_frame_link" | "photo_frame_link") =>
    t.text(`pit_submitter.form.${key}`);
  return (
    <>
      <View style={[styles.frame, { borderColor: shapes.blueBorderColor }, isFull && styles.faint]}>
        <Text kind="strong">{text("file_frame_title")}</Text>
        <Text kind="small" style={styles.centred}>
          {text("file_frame_text")}
        </Text>
        {isFull ? (
          <Text kind="small">{t.text("pit_submitter.errors.max_files_count")}</Text>
        ) : (
          <>
            <AppButton mode="framed" text={text("file_frame_link")} onPress={pickDocument} />
            <AppButton mode="framed" text={text("photo_frame_link")} onPress={takePhoto} />
          </>
        )}
      </View>
      {files.map((file, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two photos may have the same name
        <View key={place} style={styles.file}>
          <TypeSign type={file.mimeType} />
          <Text kind="body" numberOfLines={1} style={styles.name}>
            {file.name}
          </Text>
          <Text kind="small">{megabytes(file.size)}</Text>
          <IconButton
            icon="common/trash"
            label={`${t.text("acc_delete", "common")}: ${file.name}`}
            onPress={() => form.set({ files: files.filter((_, other) => other !== place) })}
          />
        </View>
      ))}
    </>
  );
}

function TypeSign({ type = "" }: { type?: string }) {
  const { icons } = useCurrentTheme().themeStyles.buttonColors;
  const sign = TYPES[type];
  return (
    <View aria-hidden style={[styles.type, { borderColor: sign ? icons : "transparent" }]}>
      <Text weight="semibold" style={[styles.sign, { color: icons }]}>
        {sign}
      </Text>
    </View>
  );
}

function useSources(form: Form<Entered>) {
  const { t } = useLang("cards");
  const { name: screen, setAlert } = useScreen();
  return {
    async pickDocument() {
      if (form.isResting) return;
      doNotLockNow();
      Common.skipProtectionByImagePick = sinceBoot();
      const { assets } = await getDocumentAsync({ type: Object.keys(TYPES) });
      const [picked] = assets ?? [];
      if (!picked) return;
      const { uri, name, mimeType, size = 0 } = picked;
      const files = withDocument(form.values.files, { uri, name, mimeType, size });
      if (files) form.set({ files });
      else setAlert({ alert: t.text("pit_submitter.errors.total_files_size_exceeded") });
    },
    async takePhoto() {
      if (form.isResting || !(await askForCamera(screen, t))) return;
      const uri = await getPhoto("camera", encoded, { width: SIDE, height: SIDE });
      if (!uri) return;
      const { files } = form.values;
      const name = `photo${files.length + 1}.jpg`;
      form.set({ files: [...files, { uri, name, mimeType: "image/jpeg", size: uri.length }] });
    },
  };
}

/** As a data address, scaled down to what the city needs; or the photo unchanged, if that fails. */
async function encoded(photo: Photo) {
  const longest = photo.width >= photo.height ? "width" : "height";
  const resize = photo[longest] > SIDE ? { [longest]: SIDE } : undefined;
  try {
    return `data:image/jpeg;base64,${await encodePhoto(photo, { resize })}`;
  } catch {
    return photo.uri;
  }
}

const styles = StyleSheet.create({
  frame: { alignItems: "center", gap: 6, marginTop: 16, padding: 16, borderWidth: 1, borderRadius: 12 },
  faint: { opacity: 0.5 },
  centred: { textAlign: "center" },
  file: { flexDirection: "row", alignItems: "center", gap: 10, marginTop: 8 },
  type: {
    width: 38,
    height: 24,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 4,
  },
  sign: { fontSize: 11 },
  name: { flex: 1 },
});
