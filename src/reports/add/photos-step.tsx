import { useLang } from "@/services/context";
import { PhotoSlots } from "@/ui/form/photo-slots";
import { StepPage } from "@/ui/form/step-page";
import { usePhotos } from "@/ui/form/use-photos";
import { useScreen } from "@/ui/screen/use-screen";
import type { StepProps } from "./entered";

export function PhotosStep({ form }: StepProps) {
  const { t } = useLang("alerts");
  const { setAlert } = useScreen();
  const photos = usePhotos(form);
  const goOn = () => {
    if (photos.pictures.length === 0) setAlert({ alert: t.text("FILLING_ADD_PICTURE_ERROR") });
    else form.go("description");
  };
  return (
    <StepPage onNext={goOn} isBusy={photos.isAwaitingPhoto}>
      <PhotoSlots {...photos} />
    </StepPage>
  );
}
