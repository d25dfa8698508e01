import type { Navigation } from "@/services/context";
import { ScreenLayout } from "@/ui/screen";
import { TopBar } from "@/ui/top-bar";

/** For developers who try out a layout. Nothing in the app leads here. */
export default function PinViewTest({ navigation }: { navigation: Navigation }) {
  return <ScreenLayout topMenu={<TopBar navigation={navigation} title="PinView" />} page={null} />;
}
