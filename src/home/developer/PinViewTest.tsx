import { ScreenLayout } from "@/ui/screen";

/** For developers who try out a layout. Nothing in the app leads here. */
export default function PinViewTest() {
  return <ScreenLayout title="PinView" />;
}
