import { useRef, useState } from "react";
import { useLang } from "@/services/context";
import { takePicture } from "@/services/photos";
import { catchDoubleTap } from "../button/double-tap";
import { useScreen } from "../screen/use-screen";

const MOST_PHOTOS = 6;

interface PhotoForm {
  values: { readonly pictures: readonly string[] };
  isResting: boolean;
  set: (values: { pictures: readonly string[] }) => void;
}

/**
 * The photos of a form: gives the properties of its `PhotoSlots`. `take` is for a service that needs them in another size or
 * format.
 */
export function usePhotos(form: PhotoForm, take = takePicture) {
  const { t } = useLang("alerts");
  const { name, setAlert } = useScreen();
  /** From the press until the photo is there, or isn't. */
  const isAdding = useRef(false);
  const [isAwaitingPhoto, setAwaiting] = useState(false);
  const { pictures } = form.values;

  const onAdd = async (from: "camera" | "library") => {
    if (pictures.length >= MOST_PHOTOS) return setAlert({ alert: t.text("FILLING_7TH_PICTURE_ERROR") });
    if (isAdding.current || form.isResting) return;
    isAdding.current = true;
    setAwaiting(true);
    try {
      const picture = await take(from, name, t);
      if (picture) form.set({ pictures: [...form.values.pictures, picture] });
    } finally {
      isAdding.current = false;
      setAwaiting(false);
    }
  };
  const onDelete = (index: number) => {
    if (form.isResting) return;
    form.set({ pictures: pictures.filter((_, other) => other !== index) });
    catchDoubleTap();
  };
  return { pictures, slots: MOST_PHOTOS, isAwaitingPhoto, onAdd, onDelete };
}
