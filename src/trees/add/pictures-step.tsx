import { StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import type { Form } from "@/ui/form";
import { PhotoSlots } from "@/ui/form/photo-slots";
import { StepPage } from "@/ui/form/step-page";
import { usePhotos } from "@/ui/form/use-photos";
import { Text } from "@/ui/text";
import type { Entered } from "./sending";

export function PicturesStep({ form }: { form: Form<Entered> }) {
  const { t } = useLang("trees");
  const photos = usePhotos(form);
  return (
    <StepPage onBack={form.back} onNext={() => form.go("description")} isBusy={photos.isAwaitingPhoto}>
      <PhotoSlots {...photos} fixed={form.values.upload_step} />
      <Text kind="small" style={styles.hint}>
        {t.text("picture_hint")}
      </Text>
    </StepPage>
  );
}

const styles = StyleSheet.create({ hint: { marginTop: 16 } });
