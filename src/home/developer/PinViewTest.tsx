import type { Navigation } from "@/services/context";
import { TrialPage } from "./frame";

export default function PinViewTest({ navigation }: { navigation: Navigation }) {
  return <TrialPage navigation={navigation} title="PinView" />;
}
