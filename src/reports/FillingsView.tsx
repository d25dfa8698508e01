import { ScrollView } from "react-native";
import { useLang } from "@/services/context";
import { ScreenLayout, screen } from "@/ui/screen";
import { ReportDetails } from "./details";

/** One report on a screen of its own, opened from the map or a notification. */
export default screen("FillingsView", ({ id = "" }) => (
  <ScreenLayout title={useLang("fillings").t.text("title")}>
    <ScrollView>
      <ReportDetails key={id} id={id} mode="single" />
    </ScrollView>
  </ScreenLayout>
));
