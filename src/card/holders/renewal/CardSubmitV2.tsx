import { SignedIn } from "@/account";
import { useLang } from "@/services/context";
import { ScreenLayout, screen, useOpeningNumber } from "@/ui/screen";
import { Renewal } from "./renewal";

/** A form for renewing a card that is still in preparation: it sends nothing. Only developers can open it. */
export default screen("CardSubmitV2", ({ person_id }) => {
  const { t } = useLang("cards");
  const opening = useOpeningNumber();
  return (
    <ScreenLayout title={t.text("submit.title")}>
      <SignedIn>{(person) => <Renewal key={opening} person={person} member={person_id} />}</SignedIn>
    </ScreenLayout>
  );
});
