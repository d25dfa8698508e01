import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import type { PersonRecord } from "@/services/session";
import { Awaited } from "@/ui/answer/awaited";
import { AppButton } from "@/ui/button/app-button";
import { FormScroll } from "@/ui/form/form-scroll";
import { ThanksPage } from "@/ui/form/thanks-page";
import { Modes } from "@/ui/modes";
import { FocusOnChange } from "@/ui/screen/focus";
import { useIsThere } from "@/ui/screen/use-screen";
import { EDGE } from "@/ui/styles";
import { Text } from "@/ui/text";
import { PlateForm, usePlateForm } from "./form";
import { Intro } from "./intro";
import { CurrentPlate, ParkingRules, PlateHistory } from "./pages";
import { canSkipIntro, type Parking } from "./parking";
import { useParking } from "./queries";

/** Free parking on Sundays: one number plate for each resident card. */
export const SundaySubscr = ({ person }: { person: PersonRecord }) => (
  <Awaited answer={useParking(person)}>{(parking) => <Pages person={person} parking={parking} />}</Awaited>
);

interface Props {
  person: PersonRecord;
  parking: Parking;
}

function Pages({ person, parking }: Props) {
  const { t } = useLang("cards");
  const isThere = useIsThere();
  const { country, number } = usePlateForm().values;
  const isKnown = canSkipIntro(person, parking) || Boolean(country || number);
  const [page, setPage] = useState(isKnown ? "list" : "intro");
  // The answer kept from an earlier visit may lack the plate; a newer one then leads on from the introduction. It never
  // leads back.
  if (page === "intro" && isKnown) setPage("list");
  const onSent = () => {
    if (isThere()) setPage("submitted");
    else Common.setAlert({ alert: t.text("sunday_subscr.submitted.text") });
  };
  const showList = () => setPage("list");
  return (
    <>
      <FocusOnChange of={page} />
      {page === "intro" && <Intro {...{ person, parking }} onNext={showList} />}
      {page === "list" && <Subscription {...{ person, parking, onSent }} />}
      {page === "submitted" && <Submitted onClose={showList} />}
    </>
  );
}

const tabs = ["plate", "history", "info"] as const;

function Subscription({ person, parking, onSent }: Props & { onSent: () => void }) {
  const { t } = useLang("cards");
  const [tab, setTab] = useState<(typeof tabs)[number]>("plate");
  const { isInDoubt } = usePlateForm();
  const isOpen = parking.info.can_add_plate || isInDoubt;
  return (
    <View style={styles.page}>
      <Text kind="title" style={styles.title}>
        {t.text("sunday_subscr.title")}
      </Text>
      <View style={styles.tabs}>
        <Modes
          modes={tabs.map((key) => ({ key, title: t.text(`sunday_subscr.tabs.${key}`) }))}
          chosen={tab}
          onChoose={setTab}
        />
      </View>
      <FormScroll key={tab} pageStyle={styles.contents}>
        {tab === "history" ? (
          <PlateHistory parking={parking} />
        ) : tab === "info" ? (
          <ParkingRules />
        ) : isOpen ? (
          <PlateForm {...{ person, parking, onSent }} />
        ) : (
          <CurrentPlate parking={parking} />
        )}
      </FormScroll>
    </View>
  );
}

function Submitted({ onClose }: { onClose: () => void }) {
  const { t } = useLang("cards");
  return (
    <ThanksPage
      title={t.text("sunday_subscr.submitted.title")}
      text={t.text("sunday_subscr.submitted.text")}
      button={<AppButton text={t.text("sunday_subscr.submitted.ok").toUpperCase()} onPress={onClose} />}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  title: { paddingHorizontal: EDGE, paddingTop: 10 },
  tabs: { paddingHorizontal: EDGE, paddingTop: 12 },
  contents: { gap: 16, paddingHorizontal: EDGE, paddingTop: 15, paddingBottom: 30 },
});
