import { useState } from "react";
import { Common, cityRegion } from "@/common";
import { useLang } from "@/services/context";
import type { Id } from "@/services/values";
import { AppButton } from "@/ui/button/app-button";
import { useForm } from "@/ui/form";
import { RestingForm } from "@/ui/form/resting-form";
import { ThanksPage } from "@/ui/form/thanks-page";
import { useDelivery } from "@/ui/form/use-delivery";
import { MapCamera, regionAt, useMapControls } from "@/ui/map";
import { renewProposals } from "../queries";
import { DescriptionStep } from "./description-step";
import { PicturesStep } from "./pictures-step";
import { PlaceStep } from "./place-step";
import { findPart, goOnAfter, nextPart, nothing } from "./sending";

const steps = { place: PlaceStep, pictures: PicturesStep, description: DescriptionStep };

/** Close enough to see a street and its trees. */
const ZOOM = 16;

/** A pupil proposes a tree: the place, pictures of it, and the reasons. */
export function Wizard({ onEnd }: { onEnd: () => void }) {
  const { t } = useLang("trees");
  const form = useForm("PlantTree", nothing);
  // Kept here, so that the map stays where it was when the pupil goes back to it.
  const [camera] = useState(
    () => new MapCamera(regionAt(form.values.place ?? cityRegion, ZOOM), { staysWhereLeft: true }),
  );
  const controls = useMapControls(camera);

  const deliver = useDelivery(form, {
    find: findPart(t, form),
    onDone(id: Id) {
      goOnAfter(form, id);
      return send();
    },
  });
  /** Sends one part after the other. After a failure, only what the city doesn't have yet. */
  const send = async () => {
    const part = nextPart(form.values);
    if (part) {
      const problem = await deliver(part);
      if (problem) Common.setAlert({ alert: problem.alert });
      return;
    }
    renewProposals();
    form.end(t.text("sent"));
  };

  if (form.hasEnded) {
    const toMap = <AppButton text={t.text("return", "common").toUpperCase()} onPress={onEnd} />;
    return (
      <ThanksPage
        title={t.text("sent")}
        text={t.text("sent_text")}
        button={toMap}
        onBack={() => form.end()}
      />
    );
  }
  const Step = steps[form.step];
  return (
    <RestingForm form={form}>
      <Step form={form} controls={controls} onSend={send} />
    </RestingForm>
  );
}
