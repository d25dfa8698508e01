import { SignedIn } from "@/account";
import { useLang } from "@/services/context";
import { ScreenLayout, screen } from "@/ui/screen";
import { TaxProof } from "./tax-proof";

/** Proves that the holder of a card pays taxes in the city. */
export default screen("PITSubmit", ({ person_id: wanted }) => (
  <ScreenLayout title={useLang("cards").t.text("pit_submitter.screen")}>
    <SignedIn>{({ person_id = "" }) => <TaxProof key={wanted} personId={wanted ?? person_id} />}</SignedIn>
  </ScreenLayout>
));
