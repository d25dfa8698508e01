import { useForm } from "@/ui/form";
import { AddressStep } from "./address-step";
import { DayStep } from "./day-step";
import { KindStep } from "./kind-step";
import { PersonStep } from "./person-step";
import { PhotosStep } from "./photos-step";
import { emptyPickup } from "./pickup";
import { PlaceStep } from "./place-step";
import { Sent } from "./sent";
import { StreetStep } from "./street-step";

const steps = {
  kind: KindStep,
  person: PersonStep,
  address: AddressStep,
  street: StreetStep,
  day: DayStep,
  photos: PhotosStep,
  place: PlaceStep,
};

/** The form to order a pickup of bulky waste or ash. */
export function WastesSubmit() {
  const form = useForm("WastesSubmit", emptyPickup);
  if (form.hasEnded) return <Sent number={form.values.number} />;
  const Step = steps[form.step];
  return <Step form={form} />;
}
