import { useState } from "react";
import { StyleSheet } from "react-native";
import type { AlertKey } from "@/i18n";
import { useLang } from "@/services/context";
import { takePicture } from "@/services/photos";
import { catchDoubleTap } from "@/ui/double-tap";
import type { Form } from "@/ui/form";
import { PhotoSlots } from "@/ui/photo-slots";
import { useScreen } from "@/ui/screen/use-screen";
import { StepPage } from "@/ui/step-page";
import { Text } from "@/ui/text";
import type { Entered } from "./sending";

const MOST_PICTURES = 6;

interface Props {
  form: Form<Entered>;
  onBack: () => void;
  onNext: () => void;
}

export function PicturesStep({ form, onBack, onNext }: Props) {
  const { t } = useLang("trees");
  const { name, setAlert } = useScreen();
  const [isAwaiting, setAwaiting] = useState(false);
  const { pictures, upload_step } = form.values;
  const say = (key: AlertKey) => setAlert({ alert: t.text(key, "alerts") });
  const add = async (from: "camera" | "library") => {
    if (pictures.length >= MOST_PICTURES) return say("FILLING_7TH_PICTURE_ERROR");
    if (isAwaiting || form.isSending) return;
    setAwaiting(true);
    try {
      const picture = await takePicture(from, name, t);
      if (picture) form.set({ pictures: [...form.values.pictures, picture] });
    } catch {
      say("PLANT_TREE_ADD_PICTURE_ERROR");
    } finally {
      setAwaiting(false);
    }
  };
  const remove = (index: number) => {
    if (form.isSending) return;
    form.set({ pictures: pictures.filter((_, place) => place !== index) });
    catchDoubleTap();
  };
  return (
    <StepPage onBack={onBack} onNext={onNext} isBusy={isAwaiting}>
      <PhotoSlots
        pictures={pictures}
        slots={MOST_PICTURES}
        fixed={upload_step}
        isAwaitingPhoto={isAwaiting}
        onAdd={add}
        onDelete={remove}
      />
      <Text kind="small" style={styles.hint}>
        {t.text("picture_hint")}
      </Text>
    </StepPage>
  );
}

const styles = StyleSheet.create({ hint: { marginTop: 16 } });
