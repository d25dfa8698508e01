import { useEffect, useEffectEvent, useState } from "react";
import { useLang } from "@/services/context";
import type { PersonRecord } from "@/services/session";
import { type Id, isYes } from "@/services/values";
import { Awaited } from "@/ui/awaited";
import { useForm } from "@/ui/form";
import { Back, useScreen } from "@/ui/screen/use-screen";
import { useApplicant } from "../apply/request/queries";
import { BasisPage, FeaturesPage } from "./choice-pages";
import { DataPage } from "./data-page";
import { DesignPage } from "./design-page";
import { entered, type Page } from "./form";
import { Intro } from "./intro";
import { PhotoPage, PhotoRequirements } from "./photo-pages";
import { NothingSent, PointPage } from "./point-page";

const pages = {
  intro: { Contents: Intro, before: undefined },
  form: { Contents: DataPage, before: "intro" },
  basis: { Contents: BasisPage, before: "form" },
  features: { Contents: FeaturesPage, before: "basis" },
  photo: { Contents: PhotoPage, before: "features" },
  info: { Contents: PhotoRequirements, before: "photo" },
  card: { Contents: DesignPage, before: "photo" },
  point: { Contents: PointPage, before: "card" },
  submitted: { Contents: NothingSent, before: undefined },
} as const;

/** For whom the card is: a member of the household, or the signed-in person. */
export const Renewal = ({ person, member }: { person: PersonRecord; member?: Id }) => (
  <Awaited answer={useApplicant(member, person)}>{(holder) => <Pages person={holder} />}</Awaited>
);

function Pages({ person }: { person: PersonRecord }) {
  const form = useForm(`CardSubmitV2 ${person.person_id}`, entered(person));
  const [page, setPage] = useState<Page>("intro");
  useForeignersOut(person);
  const { Contents, before } = pages[page];
  return (
    <>
      {before && <Back key={page} onBack={() => setPage(before)} />}
      <Contents key={page} person={person} form={form} goTo={setPage} />
    </>
  );
}

function useForeignersOut({ is_foreigner }: PersonRecord) {
  const { t } = useLang("cards");
  const { setAlert, leave } = useScreen();
  const refuse = useEffectEvent(() =>
    setAlert({ alert: t.text("submit.errors.not_for_foreigner"), onSettled: leave }),
  );
  useEffect(() => {
    if (isYes(is_foreigner)) refuse();
  }, [is_foreigner]);
}
