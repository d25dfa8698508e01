import { ScreenLayout, screen } from "@/ui/screen";
import ParkingPlaces from "./parking-places";

/** The parking places on a screen of their own. */
export default screen("Parking", () => (
  <ScreenLayout title={"---Dostępność\u00a0miejsc dla OzN"}>
    <ParkingPlaces />
  </ScreenLayout>
));
