import { useLang } from "@/services/context";
import { ScreenLayout, screen } from "@/ui/screen";
import { Catalogue } from "./catalogue-pages";

/** The catalogue of the city's support for people in difficulties. */
export default screen("MorvikWspiera", () => (
  <ScreenLayout title={useLang("wspiera").t.text("title")}>
    <Catalogue />
  </ScreenLayout>
));
