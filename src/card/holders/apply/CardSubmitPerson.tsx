import { SignedIn } from "@/account";
import { useLang } from "@/services/context";
import { ScreenLayout, screen } from "@/ui/screen";
import { useCaption } from "@/ui/screen/captions";
import { LoginFirst } from "./login-first";
import { Wizard } from "./member/wizard";

/** Adds a member to the family. */
export default screen("CardSubmitPerson", () => {
  useCaption({ name: "Add family member" });
  return (
    <ScreenLayout title={useLang("cards").t.text("title")}>
      <SignedIn guest={<LoginFirst />}>{(person) => <Wizard person={person} />}</SignedIn>
    </ScreenLayout>
  );
});
