import { ScrollView } from "react-native";
import { ScreenLayout, screen } from "@/ui/screen";
import { FillingDetails } from "./FillingDetails";

/** One report on a screen of its own: from the map, or from a notification. */
export default screen("FillingsView", ({ id = "" }) => (
  <ScreenLayout title="Asystent">
    <ScrollView>
      <FillingDetails key={id} id={id} mode="single" />
    </ScrollView>
  </ScreenLayout>
));
