import { ScrollView } from "react-native";
import { useLang } from "@/services/context";
import { ScreenLayout, screen } from "@/ui/screen";
import { ProposalView } from "./proposal-view";

/** A proposal on a screen of its own. */
export default screen("PlantTreeItemView", ({ id = "" }) => (
  <ScreenLayout title={useLang("trees").t.text("tree")}>
    <ScrollView>{id !== "" && <ProposalView key={id} id={id} />}</ScrollView>
  </ScreenLayout>
));
