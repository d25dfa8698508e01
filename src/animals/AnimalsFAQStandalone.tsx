import { useLang } from "@/services/context";
import { ScreenLayout, screen } from "@/ui/screen";
import { AdoptionRules } from "./questions";

export default screen("AnimalsFAQStandalone", () => (
  <ScreenLayout title={useLang("animals").t.text("faq_title")}>
    <AdoptionRules />
  </ScreenLayout>
));
