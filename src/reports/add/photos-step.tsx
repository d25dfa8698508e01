import { useRef, useState } from "react";
import type { AlertKey } from "@/i18n";
import { useLang } from "@/services/context";
import { takePicture } from "@/services/photos";
import { catchDoubleTap } from "@/ui/double-tap";
import { PhotoSlots } from "@/ui/photo-slots";
import { useScreen } from "@/ui/screen/use-screen";
import { StepPage } from "@/ui/step-page";
import type { StepProps } from "./wizard";

const MOST_PHOTOS = 6;

export function PhotosStep({ form, goTo }: StepProps) {
  const { t } = useLang("alerts");
  const { name, setAlert } = useScreen();
  /** From the press until the photo is there, or isn't. */
  const isAdding = useRef(false);
  const [isAwaited, setAwaited] = useState(false);
  const { pictures } = form.values;
  const refuse = (key: AlertKey) => setAlert({ alert: t.text(key) });

  const add = async (from: "camera" | "library") => {
    if (pictures.length >= MOST_PHOTOS) return refuse("FILLING_7TH_PICTURE_ERROR");
    if (isAdding.current) return;
    isAdding.current = true;
    setAwaited(true);
    try {
      const picture = await takePicture(from, name, t);
      if (picture) form.set({ pictures: [...form.values.pictures, picture] });
    } catch {
      refuse("FILLING_ADD_PICTURE_ERROR");
    } finally {
      isAdding.current = false;
      setAwaited(false);
    }
  };

  const remove = (index: number) => {
    form.set({ pictures: pictures.filter((_, other) => other !== index) });
    catchDoubleTap();
  };

  const goOn = () => {
    if (pictures.length === 0) refuse("FILLING_ADD_PICTURE_ERROR");
    else goTo("description");
  };

  return (
    <StepPage onNext={goOn} isBusy={isAwaited}>
      <PhotoSlots
        pictures={pictures}
        slots={MOST_PHOTOS}
        isAwaitingPhoto={isAwaited}
        onAdd={add}
        onDelete={remove}
      />
    </StepPage>
  );
}
