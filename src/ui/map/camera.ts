import type { LatLng, MapViewHandle, Region } from "@/platform/map";
import { ownLocation } from "@/services/location";
import { catchDoubleTap } from "../button/double-tap";
import { framed, isIn, regionAt, regionWith, scaled } from "./regions";

/** Short enough for a second press on a button to begin where the first one led. */
const QUICKLY = 100;

/** The zoom level at which a street fills the map, and nothing is in a group any more. */
const CLOSE = 17.2;

/** The edges of a map that its buttons and what lies above it cover, with room for the markers. */
const covered = { top: 120, right: 85, bottom: 130, left: 40 };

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
  /** A new map forgets where it is sent until it has said what it shows. */
  private isNew = false;
  private wasSent = false;
  /** What is in view now. */
  private current: Region;
  private readonly first: Region;

  constructor(
    private start: Region,
    private readonly options: Options = {},
  ) {
    this.current = start;
    this.first = start;
  }

  /** Whether the map shows another place than at first. A little way doesn't count: maps round what they are asked for. */
  get hasMoved() {
    const { current, first } = this;
    return Math.hypot(current.latitude - first.latitude, current.longitude - first.longitude) > 1e-4;
  }

  /** The map's properties. */
  get map() {
    return {
      ref: this.hold,
      initialRegion: this.start,
      onRegionChange: this.follow,
      // A new map may show less than it was asked for, and says so before it moves.
      onRegionChangeComplete: this.follow,
    };
  }

  moveTo = (region: Region, milliseconds = QUICKLY) => {
    this.start = region;
    this.current = region;
    this.wasSent = true;
    this.view?.animateToRegion(region, milliseconds);
  };

  /** Shows a region so many times as wide and as high. */
  zoom = (factor: number) => this.moveTo(scaled(this.current, factor));

  /** Shows one thing from close by, however near the map was before. */
  show = (place: LatLng) => this.moveTo(regionAt(place, CLOSE));

  /** Shows all of these places, unless one of them is in view. */
  find = (places: readonly LatLng[]) => {
    if (places.length === 0 || places.some((place) => isIn(this.current, place))) return;
    this.moveTo(framed(regionWith(places), covered));
  };

  /** Zooms in on a group, so that it comes apart. */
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
  showOwn = ({ latitude, longitude }: LatLng) =>
    ownLocation.panMapToDot(latitude, longitude, { animateToRegion: this.moveTo });

  private readonly hold = (view: MapViewHandle | null) => {
    this.view = view;
    this.isNew = true;
    this.wasSent = false;
  };
  private readonly follow = (region: Region) => {
    const hasForgotten = this.isNew && this.wasSent;
    this.isNew = false;
    if (hasForgotten) return this.moveTo(this.start);
    this.current = region;
    if (this.options.staysWhereLeft) this.start = region;
  };
}
