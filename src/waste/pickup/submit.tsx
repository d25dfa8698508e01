import { useLang } from "@/services/context";
import { useForm } from "@/ui/form";
import { tellElsewhere, useInSight } from "../in-sight";
import { AddressStep } from "./address-step";
import { DayStep } from "./day-step";
import { KindStep } from "./kind-step";
import { PersonStep } from "./person-step";
import { PhotosStep } from "./photos-step";
import { emptyPickup } from "./pickup";
import { PlaceStep } from "./place-step";
import { Sent } from "./sent";

const PAGE = "WastesSubmit";

/** Has bulky waste or ash fetched. */
export function WastesSubmit() {
  const { t } = useLang("wastes");
  const form = useForm(PAGE, emptyPickup);
  useInSight(PAGE);
  const { step, number } = form.values;
  const label = (of: string) => `${t.text("status.response.number")}: ${of}`;
  if (number) return <Sent number={label(number)} onLeave={() => form.end()} />;
  const finish = (given: string) => {
    form.set({ number: given });
    tellElsewhere(PAGE, `${t.text("submit.success")}\n${label(given)}`);
  };
  const steps = [
    <KindStep key={0} form={form} />,
    <PersonStep key={1} form={form} />,
    <AddressStep key={2} form={form} />,
    <DayStep key={3} form={form} />,
    <PhotosStep key={4} form={form} />,
    <PlaceStep key={5} form={form} onOrdered={finish} />,
  ];
  return steps[step];
}
