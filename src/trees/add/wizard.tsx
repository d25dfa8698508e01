import { useState } from "react";
import { Common, cityRegion } from "@/common";
import { useLang } from "@/services/context";
import { catchDoubleTap } from "@/ui/double-tap";
import { useForm } from "@/ui/form";
import { MapCamera, regionAt, useMapControls } from "@/ui/map";
import { Back, useIsThere } from "@/ui/screen/use-screen";
import { renewProposals } from "../queries";
import { DescriptionStep } from "./description-step";
import { PicturesStep } from "./pictures-step";
import { PlaceStep } from "./place-step";
import { type Entered, nothing, sendProposal } from "./sending";
import { Thanks } from "./thanks";

/** Shows a street and what grows there. */
const ZOOM = 16;

const before = { place: undefined, pictures: "place", description: "pictures" } as const;

/** A pupil proposes a tree: where, how it looks there, and why. */
export function Wizard({ onEnd }: { onEnd: () => void }) {
  const { t } = useLang("trees");
  const form = useForm<Entered>("PlantTree", nothing);
  const [isSent, setSent] = useState(false);
  const isThere = useIsThere();
  const { page, place } = form.values;
  // The steps come and go; whoever steps back finds the map as she left it.
  const [camera] = useState(
    () => new MapCamera(regionAt(place ?? cityRegion, ZOOM), { staysWhereLeft: true }),
  );
  const controls = useMapControls(camera);
  const goTo = (step: Entered["page"]) => {
    form.set({ page: step });
    catchDoubleTap();
  };

  const send = () =>
    form.send(async () => {
      const problem = await sendProposal(form, t);
      // Who has gone elsewhere meanwhile hears of it there.
      if (problem) return Common.setAlert({ alert: problem.alert });
      form.end();
      renewProposals();
      if (isThere()) setSent(true);
      else Common.setAlert({ alert: t.text("sent") });
    });

  if (isSent)
    return (
      <>
        <Back onBack={() => setSent(false)} />
        <Thanks onEnd={onEnd} />
      </>
    );
  const earlier = before[page];
  return (
    <>
      {earlier && !form.isSending && <Back onBack={() => goTo(earlier)} />}
      {page === "place" && <PlaceStep form={form} controls={controls} onNext={() => goTo("pictures")} />}
      {page === "pictures" && (
        <PicturesStep form={form} onBack={() => goTo("place")} onNext={() => goTo("description")} />
      )}
      {page === "description" && (
        <DescriptionStep key={form.number} form={form} onBack={() => goTo("pictures")} onSend={send} />
      )}
    </>
  );
}
