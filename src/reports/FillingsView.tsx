import { ScrollView } from "react-native";
import { ScreenLayout, screen } from "@/ui/screen";
import { ReportDetails } from "./details";

/** One report on a screen of its own: from the map, or from a notification. */
export default screen("FillingsView", ({ id = "" }) => (
  <ScreenLayout title="Asystent">
    <ScrollView>
      <ReportDetails key={id} id={id} mode="single" />
    </ScrollView>
  </ScreenLayout>
));
