import { TransportCars } from "@/transport/mobility";
import { ParkingPlaces } from "@/transport/parking";
import { withMarkers } from "@/transport/section";
import { loadable } from "@/ui/screen/loadable";
import type { SectionPage } from "@/ui/section";

const StopsPage = loadable(withMarkers(() => import("./stops-page")));

/**
 * The pages of the section, in the order of the names in `menu` of the texts. A page is a component; what it tells the
 * header and the back button, it says by `useInPage`.
 */
export const pages: SectionPage[] = [
  { picture: "transport/map", Page: () => <StopsPage kind="map" /> },
  { picture: "transport/lines", Page: () => <StopsPage kind="lines" /> },
  { picture: "transport/stops", Page: () => <StopsPage kind="stops" /> },
  { picture: "transport/shared", Page: TransportCars },
  { picture: "transport/parking", Page: ParkingPlaces },
  { picture: "transport/favourites", Page: () => <StopsPage kind="favourites" /> },
];

/** For developers: the last one, while they test positions. */
export const gpsTest: SectionPage = {
  picture: "common/arrow-right",
  Page: loadable(() => import("./gps-test")),
};
