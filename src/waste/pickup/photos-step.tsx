import { useLang } from "@/services/context";
import { askForCamera, atMost, encodePhoto, getPhoto, type takePicture } from "@/services/photos";
import { PhotoSlots } from "@/ui/form/photo-slots";
import { usePhotos } from "@/ui/form/use-photos";
import { Text } from "@/ui/text";
import type { PickupForm } from "./pickup";
import { StepFrame } from "./step-frame";

const LONGEST_SIDE = 1024;

const take: typeof takePicture = async (from, screen, t) => {
  if (from === "camera" && !(await askForCamera(screen, t))) return;
  return getPhoto(from, (photo) => encodePhoto(photo, { resize: atMost(LONGEST_SIDE, photo), quality: 0.4 }));
};

/** Photos of the waste. They can be left out. */
export function PhotosStep({ form }: { form: PickupForm }) {
  const { t } = useLang("wastes");
  const photos = usePhotos(form, take);
  return (
    <StepFrame form={form} onNext={() => form.go("place")}>
      <Text kind="heading">{t.text("submit.pics.title")}</Text>
      <PhotoSlots
        {...photos}
        labels={{
          camera: t.text("submit.pics.make_picture").toUpperCase(),
          library: t.text("submit.pics.add_picture").toUpperCase(),
        }}
      />
    </StepFrame>
  );
}
