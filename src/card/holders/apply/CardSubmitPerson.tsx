import { useState } from "react";
import { SignedIn } from "@/account";
import { useLang } from "@/services/context";
import { ScreenLayout, screen } from "@/ui/screen";
import { useCaption } from "@/ui/screen/captions";
import { useScreen } from "@/ui/screen/use-screen";
import { LoginFirst } from "./login-first";
import { Wizard } from "./member/wizard";

/** Adds somebody to the family's account. */
export default screen("CardSubmitPerson", () => {
  const { t } = useLang("cards");
  const { leave } = useScreen();
  const [step, setStep] = useState("Add family member");
  useCaption({ name: step });
  return (
    <ScreenLayout title={t.text("title")}>
      <SignedIn guest={<LoginFirst />}>
        {(person) => <Wizard person={person} onLeave={leave} onStep={setStep} />}
      </SignedIn>
    </ScreenLayout>
  );
});
