import type { LatLng, MapViewHandle, Region } from "@/platform/map";
import { ownLocation } from "@/services/location";
import { catchDoubleTap } from "../button/double-tap";
import { scaled } from "./regions";

/** Short enough for a second press on a button to begin where the first one led. */
const QUICKLY = 100;

interface Options {
  /** A new map begins where the user left the last one. Otherwise it begins where a button led that one. */
  staysWhereLeft?: boolean;
}

/**
 * Where a map looks, and how its buttons move it. It belongs to the screen, so that it outlives the map:
 *
 *     const [camera] = useState(() => new MapCamera(cityRegion));
 *     <MapView {...camera.map} label="…" />
 *     <ZoomButtons zoom={camera.zoom} top={260} />
 */
export class MapCamera {
  private view: MapViewHandle | null = null;
  /** What is in view now. */
  private current: Region;

  constructor(
    private start: Region,
    private readonly options: Options = {},
  ) {
    this.current = start;
  }

  /** The map's properties. */
  get map() {
    return { ref: this.hold, initialRegion: this.start, onRegionChange: this.follow };
  }

  moveTo = (region: Region, milliseconds = QUICKLY) => {
    this.start = region;
    this.current = region;
    this.view?.animateToRegion(region, milliseconds);
  };

  /** Shows a region so many times as wide and as high. */
  zoom = (factor: number) => this.moveTo(scaled(this.current, factor));

  /** Zooms in on a place, such as that of a group. */
  closeUpTo = (place: LatLng) => {
    // A second tap would hit what lies under the finger by then.
    catchDoubleTap();
    this.moveTo(scaled(this.current, 0.25, place));
  };

  /** Moves to a place without zooming. */
  centreOn = (place: LatLng) => this.moveTo({ ...this.current, ...place });

  /** Moves the map down if something that covers its upper half would hide the marker of this place. */
  uncover = (place: LatLng) => {
    const { latitude, latitudeDelta } = this.current;
    if (place.latitude > latitude - latitudeDelta / 8)
      this.moveTo({ ...this.current, latitude: place.latitude + latitudeDelta / 4 }, 300);
  };

  /** Shows the user's own position, from close by. */
  showOwn = ({ latitude, longitude }: LatLng) => ownLocation.panMapToDot(latitude, longitude, this.view);

  private readonly hold = (view: MapViewHandle | null) => {
    this.view = view;
  };
  private readonly follow = (region: Region) => {
    this.current = region;
    if (this.options.staysWhereLeft) this.start = region;
  };
}
