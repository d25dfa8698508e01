import { useEffect, useEffectEvent } from "react";
import { useLang } from "@/services/context";
import type { PersonRecord } from "@/services/session";
import type { Id } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { useForm } from "@/ui/form";
import { useScreen } from "@/ui/screen/use-screen";
import { useApplicant } from "../apply/request/queries";
import { BasisPage, FeaturesPage } from "./choice-pages";
import { DataPage } from "./data-page";
import { DesignPage } from "./design-page";
import { initialValues } from "./form";
import { Intro } from "./intro";
import { PhotoPage, PhotoRequirements } from "./photo-pages";
import { NothingSent, PointPage } from "./point-page";

const pages = {
  intro: Intro,
  form: DataPage,
  basis: BasisPage,
  features: FeaturesPage,
  photo: PhotoPage,
  info: PhotoRequirements,
  card: DesignPage,
  point: PointPage,
};

/** Renews the card of a `member` of the household, or of the signed-in person. */
export const Renewal = ({ person, member }: { person: PersonRecord; member?: Id }) => (
  <Awaited answer={useApplicant(member, person)}>{(holder) => <Pages person={holder} />}</Awaited>
);

function Pages({ person }: { person: PersonRecord }) {
  const form = useForm(`Query CardSubmitV2 ${person.person_id}`, initialValues(person));
  useForeignersOut(person);
  if (form.hasEnded) return <NothingSent />;
  const Page = pages[form.step];
  return <Page key={form.step} person={person} form={form} />;
}

function useForeignersOut({ is_foreigner }: PersonRecord) {
  const { t } = useLang("cards");
  const { setAlert, leave } = useScreen();
  const turnAway = useEffectEvent(() =>
    setAlert({ alert: t.text("submit.errors.not_for_foreigner"), onSettled: leave }),
  );
  useEffect(() => {
    if (is_foreigner) turnAway();
  }, [is_foreigner]);
}
