import { useLang } from "@/services/context";
import { ScreenLayout, screen } from "@/ui/screen";
import { PrivacyPolicy } from "./questions";

export default screen("AnimalsFAQPrivacyStandalone", () => (
  <ScreenLayout title={useLang("animals").t.text("privacy_title")}>
    <PrivacyPolicy />
  </ScreenLayout>
));
