import { TransportCars } from "@/transport/mobility";
import { ParkingPlaces } from "@/transport/parking";
import { withMarkers } from "@/transport/section";
import { partsOf } from "@/ui/screen/parts-of";
import type { SectionPage } from "@/ui/section";

const StopsPage = partsOf(withMarkers(() => import("./stops-page")))("StopsPage");

/**
 * The pages of the section, in the order of their names in `menu` of the texts. A page is a component. It sets its
 * title with `useCaption`, and handles the back button with `useBack`.
 */
export const pages: SectionPage[] = [
  { picture: "transport/map", Page: () => <StopsPage kind="map" /> },
  { picture: "transport/lines", Page: () => <StopsPage kind="lines" /> },
  { picture: "transport/stops", Page: () => <StopsPage kind="stops" /> },
  { picture: "transport/shared", Page: TransportCars },
  { picture: "transport/parking", Page: ParkingPlaces },
  { picture: "transport/favourites", Page: () => <StopsPage kind="favourites" /> },
];

/** For developers: added as the last page while the hook `transportGPStest` is on. */
export const gpsTest: SectionPage = {
  picture: "common/arrow-right",
  Page: partsOf(() => import("./gps-test"))("GpsTest"),
};
