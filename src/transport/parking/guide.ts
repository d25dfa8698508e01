import { Common } from "@/common";
import { type AlertKey, getTranslateDirect } from "@/i18n";
import { confirm } from "@/services/confirm";
import {
  findOwnPosition,
  getAddressByCoordsOSM,
  getCurrentPosition,
  tryEnableGPS,
} from "@/services/location";
import { say } from "@/services/say";
import { isAddressInAllowedCity } from "@/transport/section";
import { Changes } from "@/ui/changes";
import { kilometresBetween, type LatLng } from "@/ui/map";
import { byDistance, type ParkingPlace } from "./places";
import { findWay, isOnWay, type Way } from "./way";

export interface Drive {
  target: ParkingPlace;
  /** Missing while a new way is looked for, after the target has changed. */
  way?: Way;
}

interface State {
  /** `start` is running. */
  isPreparing: boolean;
  drive?: Drive;
  own?: LatLng;
}

const TICK = 5000;
/** The drive ends after another screen has been open for so many milliseconds. */
const MAX_ABSENCE = 60_000;
/** In kilometres from the target. */
const ARRIVED = 0.03;
const MOST_DEPARTURES = 5;
/** The pause before the next question, in milliseconds. */
const BEFORE_NEXT_QUESTION = 2000;

type Message<Key> = Key extends `PARKING_THINGSBOARD_NAVIGATOR_${infer Name}` ? Name : never;

/**
 * Guides a driver to a parking place, and offers another one if the place is taken meanwhile. A plain store: the
 * page draws its `state`, which `useGuide` connects.
 */
export class Guide {
  state: State = { isPreparing: false };
  private readonly changes = new Changes();
  /** Aborted when a drive ends, so that its pending steps do nothing any more. */
  private run = new AbortController();
  private timer?: ReturnType<typeof setTimeout>;
  private looking?: Promise<unknown>;
  private unseenSince?: number;
  private departures = 0;
  private hasLeftWay = false;
  private isAsking = false;
  /** Whether to offer another place when this one is taken. */
  private canOfferOther = false;
  /** No place is free, and the driver has chosen to go on. */
  private continuesAnyway = false;
  private places: readonly ParkingPlace[] = [];

  constructor(private readonly screen: string) {}

  subscribe = this.changes.subscribe;

  private set(change: Partial<State>) {
    this.state = { ...this.state, ...change };
    this.changes.announce();
  }

  private async tell(name: Message<AlertKey>) {
    const t = await getTranslateDirect("alerts");
    Common.setAlert({
      alertTitle: t.text("PARKING_THINGSBOARD_NAVIGATOR_MESSAGES_TITLE"),
      alert: t.text(`PARKING_THINGSBOARD_NAVIGATOR_${name}`),
      // This message may replace an open question, and answers it with no.
      question: false,
      whenFocused: this.screen,
    });
  }

  private async ask(name: Message<AlertKey>) {
    const t = await getTranslateDirect("alerts");
    return confirm(
      t.text("PARKING_THINGSBOARD_NAVIGATOR_MESSAGES_TITLE"),
      t.text(`PARKING_THINGSBOARD_NAVIGATOR_${name}`),
      this.screen,
    );
  }

  /** Starts a drive, if there is a way and the driver is in the city. Resolves to whether it has started. */
  start = async (place: ParkingPlace): Promise<boolean> => {
    if (this.state.isPreparing || this.state.drive) return false;
    const { signal } = this.run;
    this.set({ isPreparing: true });
    const way = await this.prepare(place, signal);
    if (signal.aborted) return false;
    this.set({ isPreparing: false, drive: way && { target: place, way } });
    if (!way) return false;
    this.departures = 0;
    this.hasLeftWay = false;
    this.canOfferOther = place.free > 0;
    this.continuesAnyway = false;
    this.unseenSince = undefined;
    this.tick(signal);
    return true;
  };

  private async prepare(place: ParkingPlace, signal: AbortSignal): Promise<Way | undefined> {
    const own = await this.findDriver();
    if (!own || signal.aborted) return;
    this.set({ own });
    if (kilometresBetween(own, place.location) < ARRIVED) return void this.tell("TOO_CLOSE");
    if (place.free > 0) {
      if (!(await this.isInCity(own, signal))) return;
    } else {
      this.set({ isPreparing: false });
      if (!(await this.ask("QUESTION_BUSY_SURE")) || signal.aborted) return;
      this.set({ isPreparing: true });
    }
    const way = await findWay(own, place.location, { signal });
    if (typeof way === "object") return way;
    if (!signal.aborted) this.tell(way === "unreadable" ? "LIMIT" : "NO_ROUTE");
  }

  private async findDriver() {
    const sayOff = () =>
      say("PARKING_PLACES_SERVICE_LOCATION_ERROR", {
        whenFocused: this.screen,
        alertTag: "parking-places-service-location",
      });
    const own = await findOwnPosition({ onServiceOff: sayOff, whenFocused: this.screen });
    if (!own && !Common.isAlert()) sayOff();
    return own;
  }

  private async isInCity({ latitude, longitude }: LatLng, signal: AbortSignal) {
    const found = await getAddressByCoordsOSM(latitude, longitude, { signal }).catch(() => undefined);
    if (signal.aborted) return false;
    if (found && isAddressInAllowedCity(found.address)) return true;
    say(
      found
        ? "PARKING_THINGSBOARD_LOCATION_ERROR"
        : found === false
          ? "PARKING_THINGSBOARD_GEOCODE_NETWORK_UKNOWN_ERROR"
          : "PARKING_THINGSBOARD_GEOCODE_NETWORK_FAILED_ERROR",
      { whenFocused: this.screen },
    );
    return false;
  }

  stop = () => {
    this.run.abort();
    this.run = new AbortController();
    clearTimeout(this.timer);
    this.looking = undefined;
    this.isAsking = false;
    this.set({ isPreparing: false, drive: undefined });
  };

  askToStop = async () => {
    const { signal } = this.run;
    if ((await this.ask("QUESTION_CANCEL")) && !signal.aborted) this.stop();
  };

  private async tick(signal: AbortSignal) {
    if (Common.isComponentFocused?.[this.screen]) {
      this.unseenSince = undefined;
      // The location service is off. Guiding stops, and the buttons can still end the drive.
      if (!(await tryEnableGPS({ allowUnifiedError: true })).status) return;
      const position = await getCurrentPosition("parking", 0);
      if (signal.aborted) return;
      if (position) this.follow(position.coords);
      this.offerOther();
    } else if (!Common.connected) {
      // Without a network the app shows only that message, so the driver hasn't left the page.
      this.unseenSince = undefined;
    } else {
      this.unseenSince ??= Date.now();
      if (Date.now() - this.unseenSince >= MAX_ABSENCE) this.stop();
    }
    if (!signal.aborted) this.timer = setTimeout(() => this.tick(signal), TICK);
  }

  private follow(own: LatLng) {
    const { drive } = this.state;
    if (!drive) return;
    this.set({ own });
    if (kilometresBetween(own, drive.target.location) < ARRIVED) {
      this.stop();
      return this.tell("REACHED");
    }
    if (drive.way && isOnWay(own, drive.way)) {
      this.hasLeftWay = false;
      return;
    }
    if (drive.way && !this.hasLeftWay) {
      this.hasLeftWay = true;
      this.departures++;
    }
    if (this.departures > MOST_DEPARTURES) {
      this.stop();
      return this.tell("AWAY_CONTINUOUSLY");
    }
    this.lookForWay();
  }

  /** Looks for a way from the driver's position. If the city doesn't answer, the next tick tries again. */
  private async lookForWay() {
    const { drive, own } = this.state;
    if (!drive || !own || this.looking) return;
    const looking = findWay(own, drive.target.location, { once: true });
    this.looking = looking;
    const way = await looking;
    if (this.looking !== looking) return;
    this.looking = undefined;
    if (way === "unanswered" || !this.state.drive) return;
    if (typeof way === "string") {
      this.stop();
      return this.tell(way === "none" ? "NO_ROUTE_CANCEL" : "LIMIT_CANCEL");
    }
    this.hasLeftWay = false;
    this.set({ drive: { ...this.state.drive, way } });
  }

  /** Called with each answer of the parking sensors. */
  async update(places: readonly ParkingPlace[]) {
    this.places = places;
    const { drive } = this.state;
    if (!drive) return;
    this.set({ drive: { ...drive, target: this.currentTarget(drive) ?? { ...drive.target, free: 0 } } });
    await this.offerOther();
  }

  private currentTarget = ({ target }: Drive) =>
    this.places.find(({ id }) => String(id) === String(target.id));

  /** If the place was taken, offers the nearest free one, once no other message shows. */
  private async offerOther() {
    const { drive } = this.state;
    if (!drive || drive.target.free > 0) return;
    const known = this.currentTarget(drive);
    const mayAsk = this.canOfferOther || !(known || this.continuesAnyway);
    if (!mayAsk || this.isAsking || Common.isAlert()) return;

    const { signal } = this.run;
    this.isAsking = true;
    const wantsOther = await this.ask("QUESTION_NEXT");
    if (signal.aborted) return;
    this.canOfferOther = wantsOther;
    if (wantsOther) await this.changeTarget(signal);
    // The place has disappeared from the city's list.
    else if (!known) this.stop();
    if (!signal.aborted) this.isAsking = false;
  }

  private async changeTarget(signal: AbortSignal) {
    const { drive, own } = this.state;
    if (!drive || !own) return;
    const free = this.places.filter(({ id, free }) => free > 0 && String(id) !== String(drive.target.id));
    const [next] = byDistance(free, own);
    if (next) {
      this.looking = undefined;
      this.hasLeftWay = false;
      this.set({ drive: { target: next } });
      return void this.lookForWay();
    }
    await new Promise((done) => setTimeout(done, BEFORE_NEXT_QUESTION));
    if (signal.aborted) return;
    const wantsToStop = await this.ask("QUESTION_BUSY_CANCEL");
    if (signal.aborted) return;
    if (wantsToStop) this.stop();
    this.canOfferOther = false;
    this.continuesAnyway = true;
  }
}
