import { StackActions } from "@react-navigation/native";
import { useState } from "react";
import { Common, cityRegion } from "@/common";
import { pressBack } from "@/platform/back";
import { useLang } from "@/services/context";
import { catchDoubleTap } from "@/ui/double-tap";
import { type Form, useForm } from "@/ui/form";
import { MapCamera, useMapControls } from "@/ui/map";
import { ScreenLayout } from "@/ui/screen";
import { Beginning } from "@/ui/screen/beginning";
import { useBack, useScreen } from "@/ui/screen/use-screen";
import { TopBar } from "@/ui/top-bar";
import { CategoryStep } from "./category-step";
import { DescriptionStep } from "./description-step";
import { PhotosStep } from "./photos-step";
import { PlaceStep } from "./place-step";
import { type Report, type Step, steps, untouched } from "./report";
import { Requirements } from "./requirements";
import { TypeStep } from "./type-step";

/** What each step gets from the wizard. */
export interface StepProps {
  form: Form<Report>;
  /** The map's, which whoever comes back to it finds as she left it. */
  controls: ReturnType<typeof useMapControls>;
  goTo: (step: Step) => void;
  /** The city has the report. Gets what it says of that. */
  onDone: (message: string) => void;
}

const pages = {
  category: CategoryStep,
  type: TypeStep,
  location: PlaceStep,
  pictures: PhotosStep,
  description: DescriptionStep,
};

export function ReportWizard() {
  const { t } = useLang("fillings");
  const { navigation, leave } = useScreen();
  const form = useForm("FillingsAdd", untouched);
  const { step, category, point } = form.values;
  const [camera] = useState(() => new MapCamera({ ...cityRegion, ...point }, { staysWhereLeft: true }));
  const controls = useMapControls(camera);
  const Page = pages[step];

  const goTo = (next: Step) => {
    form.set({ step: next });
    catchDoubleTap();
  };
  useBack(() => {
    const { before } = steps[step];
    if (before && !form.isSending) goTo(before);
    else leave();
  });

  /** The next report begins anew, and the person finds this one among her own. From there no way leads back here. */
  const finish = (message: string) => {
    form.end();
    const showOwn = () => {
      const own = { mode: "my", mode_set_time: Date.now() };
      if (navigation?.isFocused()) navigation.dispatch(StackActions.popTo("Fillings", own));
    };
    Common.setAlert({ alert: message, onSettled: showOwn });
  };

  return (
    <ScreenLayout
      topMenu={
        <TopBar navigation={navigation} title={t.text(steps[step].title)} alternativeBack={pressBack} />
      }
      page={
        <>
          <Beginning of={step} />
          <Requirements step={step} isBegun={category !== null} />
          <Page key={form.number} form={form} controls={controls} goTo={goTo} onDone={finish} />
        </>
      }
    />
  );
}
