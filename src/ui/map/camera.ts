import type { LatLng, MapViewHandle, Region } from "@/platform/map";
import { ownLocation } from "@/services/location";
import { catchDoubleTap } from "../button/double-tap";
import { scaled } from "./regions";

/** So quick that a second press on a button finds the map where the first one sent it. */
const QUICKLY = 100;

interface Options {
  /** A new map begins where a finger left the last one. Otherwise it begins where a button sent it. */
  staysWhereLeft?: boolean;
}

/**
 * Where a map looks, and how its buttons move it. It belongs to the screen, so that it outlives the map:
 *
 *     camera = new MapCamera(cityRegion);
 *     <MapView {...this.camera.map} label="…" />
 *     <ZoomButtons zoom={this.camera.zoom} top={260} />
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

  /** Makes the spans so many times as wide. */
  zoom = (factor: number) => this.moveTo(scaled(this.current, factor));

  /** Shows what stands around a place, such as what was one marker before. */
  closeUpTo = (place: LatLng) => {
    // By the second tap of a double tap, something else lies under the finger.
    catchDoubleTap();
    this.moveTo(scaled(this.current, 0.25, place));
  };

  /** Looks at a point from as far away as before. */
  centreOn = (place: LatLng) => this.moveTo({ ...this.current, ...place });

  /** Where the person is, from close by. */
  showOwn = ({ latitude, longitude }: LatLng) => ownLocation.panMapToDot(latitude, longitude, this.view);

  private readonly hold = (view: MapViewHandle | null) => {
    this.view = view;
  };
  private readonly follow = (region: Region) => {
    this.current = region;
    if (this.options.staysWhereLeft) this.start = region;
  };
}
