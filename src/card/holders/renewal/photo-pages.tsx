import { StyleSheet } from "react-native";
import { settings } from "@/common";
import { useLang } from "@/services/context";
import { openLink } from "@/services/links";
import { askForCamera, getPhoto } from "@/services/photos";
import { AppButton } from "@/ui/button/app-button";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import { boxes, forCard } from "../apply/request/photo";
import { PhotoPreview } from "../apply/request/photo-step";
import type { PageProps } from "./form";
import { Notice } from "./notice";
import { RenewalPage } from "./page";

export function PhotoPage({ form }: PageProps) {
  const { t } = useLang("cards");
  const { name } = useScreen();
  const { photo } = form.values;
  const add = async (from: "camera" | "library") => {
    if (from === "camera" && !(await askForCamera(name, t))) return;
    const chosen = await getPhoto(from, forCard, boxes[from]);
    if (chosen) form.set({ photo: chosen });
  };
  return (
    <RenewalPage mayGoOn={Boolean(photo)} onNext={() => form.go("card")}>
      <Text kind="title">{t.text("submit.photo.title")}</Text>
      <PhotoPreview source={photo} />
      <AppButton mode="framed.small" text={t.text("submit.photo.select")} onPress={() => add("library")} />
      <AppButton mode="framed.small" text={t.text("submit.photo.take")} onPress={() => add("camera")} />
      <Notice text={t.text("submit.photo.important")} />
      <Text kind="body">{t.text("submit.photo.info")}</Text>
      <AppButton
        mode="framed.small"
        text={t.text("submit.photo.requirments")}
        onPress={() => form.go("info")}
      />
    </RenewalPage>
  );
}

export function PhotoRequirements({ form }: PageProps) {
  const { t } = useLang("cards");
  return (
    <RenewalPage onNext={form.back} label={t.text("back", "common")}>
      <Text kind="title">{t.text("submit.photo_req.title")}</Text>
      <Text kind="body">{t.text("submit.photo_req.text")}</Text>
      {(["list_1", "list_2", "list_3", "list_4"] as const).map((item) => (
        <Text key={item} kind="body">{`• ${t.text(`submit.photo_req.${item}`)}`}</Text>
      ))}
      <Text
        kind="body"
        colour="blueLight"
        role="link"
        style={styles.link}
        onPress={() => openLink(settings.photoRequirements)}
      >
        {t.text("submit.photo_req.link")}
      </Text>
    </RenewalPage>
  );
}

const styles = StyleSheet.create({
  link: { textDecorationLine: "underline" },
});
