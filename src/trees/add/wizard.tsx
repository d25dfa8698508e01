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

/** Shows a street and what grows there. */
const ZOOM = 16;

/** A pupil proposes a tree: where, how it looks there, and why. */
export function Wizard({ onEnd }: { onEnd: () => void }) {
  const form = useForm("PlantTree", nothing);
  // The steps come and go; whoever steps back finds the map as she left it.
  const [camera] = useState(
    () => new MapCamera(regionAt(form.values.place ?? cityRegion, ZOOM), { staysWhereLeft: true }),
  );
  const controls = useMapControls(camera);

  if (form.hasEnded) return <Thanks onBack={() => form.end()} onEnd={onEnd} />;
  const Step = steps[form.step];
  return <Step key={form.number} form={form} controls={controls} />;
}
