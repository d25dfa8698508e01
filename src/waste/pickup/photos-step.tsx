import { useState } from "react";
import { useLang } from "@/services/context";
import { askForCamera, atMost, encodePhoto, getPhoto } from "@/services/photos";
import { catchDoubleTap } from "@/ui/double-tap";
import { PhotoSlots } from "@/ui/photo-slots";
import { useScreen } from "@/ui/screen/use-screen";
import { Text } from "@/ui/text";
import type { PickupForm } from "./pickup";
import { StepFrame } from "./step-frame";

const MOST_PHOTOS = 6;
const LONGEST_SIDE = 1024;

/** How it looks; nobody needs to show it. */
export function PhotosStep({ form }: { form: PickupForm }) {
  const { t } = useLang("wastes");
  const { name, setAlert } = useScreen();
  const [isAwaiting, setAwaiting] = useState(false);
  const { pictures } = form.values;

  const add = async (from: "camera" | "library") => {
    if (pictures.length >= MOST_PHOTOS)
      return setAlert({ alert: t.text("FILLING_7TH_PICTURE_ERROR", "alerts") });
    if (isAwaiting || form.isSending) return;
    setAwaiting(true);
    const picture = await take(from).catch(() => undefined);
    if (picture) form.set({ pictures: [...form.values.pictures, picture] });
    setAwaiting(false);
  };
  const take = async (from: "camera" | "library") => {
    if (from === "camera" && !(await askForCamera(name, t))) return;
    const photo = await getPhoto(from);
    return photo && encodePhoto(photo, { resize: atMost(LONGEST_SIDE, photo), quality: 0.4 });
  };
  const remove = (index: number) => {
    form.set({ pictures: pictures.filter((_, place) => place !== index) });
    catchDoubleTap();
  };
  return (
    <StepFrame form={form} onNext={() => true}>
      <Text kind="heading">{t.text("submit.pics.title")}</Text>
      <PhotoSlots
        pictures={pictures}
        slots={MOST_PHOTOS}
        isAwaitingPhoto={isAwaiting}
        labels={{
          camera: t.text("submit.pics.make_picture").toUpperCase(),
          library: t.text("submit.pics.add_picture").toUpperCase(),
        }}
        onAdd={add}
        onDelete={remove}
      />
    </StepFrame>
  );
}
