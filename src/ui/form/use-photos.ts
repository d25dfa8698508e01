import { useRef, useState } from "react";
import type { AlertKey } from "@/i18n";
import { useLang } from "@/services/context";
import { takePicture } from "@/services/photos";
import { catchDoubleTap } from "../button/double-tap";
import { useScreen } from "../screen/use-screen";

const MOST_PHOTOS = 6;

interface PhotoForm {
  values: { readonly pictures: readonly string[] };
  isSending: boolean;
  set: (values: { pictures: readonly string[] }) => void;
}

interface Options {
  /** Says that a photo can't be read. */
  failed?: AlertKey;
  /** For a city that wants its photos otherwise. */
  take?: typeof takePicture;
}

/** The photos of a form, as `PhotoSlots` shows them. */
export function usePhotos(form: PhotoForm, { failed, take = takePicture }: Options) {
  const { t } = useLang("alerts");
  const { name, setAlert } = useScreen();
  /** From the press until the photo is there, or isn't. */
  const isAdding = useRef(false);
  const [isAwaitingPhoto, setAwaiting] = useState(false);
  const { pictures } = form.values;

  const onAdd = async (from: "camera" | "library") => {
    if (pictures.length >= MOST_PHOTOS) return setAlert({ alert: t.text("FILLING_7TH_PICTURE_ERROR") });
    if (isAdding.current || form.isSending) return;
    isAdding.current = true;
    setAwaiting(true);
    try {
      const picture = await take(from, name, t);
      if (picture) form.set({ pictures: [...form.values.pictures, picture] });
    } catch {
      if (failed) setAlert({ alert: t.text(failed) });
    } finally {
      isAdding.current = false;
      setAwaiting(false);
    }
  };
  const onDelete = (index: number) => {
    if (form.isSending) return;
    form.set({ pictures: pictures.filter((_, other) => other !== index) });
    catchDoubleTap();
  };
  return { pictures, slots: MOST_PHOTOS, isAwaitingPhoto, onAdd, onDelete };
}
