import { StackActions } from "@react-navigation/native";
import { useState } from "react";
import { Common, cityRegion } from "@/common";
import { useLang } from "@/services/context";
import { useForm } from "@/ui/form";
import { RestingForm } from "@/ui/form/resting-form";
import { useDelivery } from "@/ui/form/use-delivery";
import { MapCamera, useMapControls } from "@/ui/map";
import { Private } from "@/ui/private";
import { ScreenLayout } from "@/ui/screen";
import { FocusOnChange } from "@/ui/screen/focus";
import { useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { CategoryStep } from "./category-step";
import { DescriptionStep } from "./description-step";
import { type Received, untouched } from "./entered";
import { PhotosStep } from "./photos-step";
import { PlaceStep } from "./place-step";
import { Requirements } from "./requirements";
import { findReport, thanksFor } from "./sending";
import { TypeStep } from "./type-step";

const steps = {
  category: { title: "select_category", Page: CategoryStep },
  type: { title: "select_subcategory", Page: TypeStep },
  place: { title: "select_location", Page: PlaceStep },
  pictures: { title: "add_pics", Page: PhotosStep },
  description: { title: "descr", Page: DescriptionStep },
} as const;

export function ReportWizard() {
  const { t } = useLang("fillings");
  const { navigation } = useScreen();
  const form = useForm("FillingsAdd", untouched);
  const { category, place } = form.values;
  const [camera] = useState(() => new MapCamera({ ...cityRegion, ...place }, { staysWhereLeft: true }));
  const controls = useMapControls(camera);
  const { title, Page } = steps[form.step];

  /** The next report begins anew. The user is led to the own reports, and can't come back here from there. */
  const onDone = async (received: Received) => {
    const alert = await thanksFor(t, received);
    if (!form.end()) return;
    const showOwn = () => {
      const own = { mode: "my", mode_set_time: Date.now() };
      if (navigation?.isFocused()) navigation.dispatch(StackActions.popTo("Fillings", own));
    };
    Common.setAlert({ alert, onSettled: showOwn });
  };
  const deliver = useDelivery<Received>(form, { find: findReport(form), onDone });

  return (
    <ScreenLayout title={t.text(title)}>
      <FocusOnChange of={form.step} />
      <Requirements step={form.step} isBegun={category !== null} />
      <Private style={sharedStyles.container}>
        <RestingForm form={form}>
          <Page {...{ form, controls, deliver }} />
        </RestingForm>
      </Private>
    </ScreenLayout>
  );
}
