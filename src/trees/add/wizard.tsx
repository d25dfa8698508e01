import { useState } from "react";
import { cityRegion } from "@/common";
import { useForm } from "@/ui/form";
import { MapCamera, regionAt, useMapControls } from "@/ui/map";
import { DescriptionStep } from "./description-step";
import { PicturesStep } from "./pictures-step";
import { PlaceStep } from "./place-step";
import { nothing } from "./sending";
import { Thanks } from "./thanks";

const steps = { place: PlaceStep, pictures: PicturesStep, description: DescriptionStep };

/** Close enough to see a street and its trees. */
const ZOOM = 16;

/** A pupil proposes a tree: the place, pictures of it, and the reasons. */
export function Wizard({ onEnd }: { onEnd: () => void }) {
  const form = useForm("PlantTree", nothing);
  // Kept here, so that the map stays where it was when the pupil goes back to it.
  const [camera] = useState(
    () => new MapCamera(regionAt(form.values.place ?? cityRegion, ZOOM), { staysWhereLeft: true }),
  );
  const controls = useMapControls(camera);

  if (form.hasEnded) return <Thanks onBack={() => form.end()} onEnd={onEnd} />;
  const Step = steps[form.step];
  return <Step key={form.number} form={form} controls={controls} />;
}
