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
import { byDistance, type Place } from "./places";
import { findWay, isOnWay, type Way } from "./way";

export interface Drive {
  target: Place;
  /** Left out while it is looked for, after a change of the target. */
  way?: Way;
}

interface State {
  /** A drive is about to begin. */
  isPreparing: boolean;
  drive?: Drive;
  own?: LatLng;
}

const TICK = 5000;
/** Whoever looks at something else for so long has arrived, or doesn't need the app. */
const GIVEN_UP = 60_000;
/** In kilometres. */
const ARRIVED = 0.03;
const MOST_DEPARTURES = 5;
/** She has just answered a question. */
const BEFORE_NEXT_QUESTION = 2000;

type Message<Key> = Key extends `PARKING_THINGSBOARD_NAVIGATOR_${infer Name}` ? Name : never;

/** Leads a driver to a parking place, and to another one when somebody takes it meanwhile. */
export class Guide {
  state: State = { isPreparing: false };
  private readonly changes = new Changes();
  /** Another one for each drive: what belongs to the one before does nothing any more. */
  private run = new AbortController();
  private timer?: ReturnType<typeof setTimeout>;
  private looking?: Promise<unknown>;
  private unseenSince?: number;
  private departures = 0;
  private hasLeftWay = false;
  private isAsking = false;
  /** She may be asked whether she wants another place. */
  private mayOffer = false;
  /** Nothing is free, and she drives on all the same. */
  private drivesOn = false;
  private places: readonly Place[] = [];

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
      // It ends a question about the drive that is still open.
      question: false,
      whenFocused: this.screen,
    });
  }

  private async asks(name: Message<AlertKey>) {
    const t = await getTranslateDirect("alerts");
    return confirm(
      t.text("PARKING_THINGSBOARD_NAVIGATOR_MESSAGES_TITLE"),
      t.text(`PARKING_THINGSBOARD_NAVIGATOR_${name}`),
      this.screen,
    );
  }

  /** Leads to a place, if there is a way and the driver is in the city. Says whether it does. */
  start = async (place: Place): Promise<boolean> => {
    if (this.state.isPreparing || this.state.drive) return false;
    const { signal } = this.run;
    this.set({ isPreparing: true });
    const way = await this.prepare(place, signal);
    if (signal.aborted) return false;
    this.set({ isPreparing: false, drive: way && { target: place, way } });
    if (!way) return false;
    this.departures = 0;
    this.hasLeftWay = false;
    this.mayOffer = place.free > 0;
    this.drivesOn = false;
    this.unseenSince = undefined;
    this.tick(signal);
    return true;
  };

  private async prepare(place: Place, signal: AbortSignal): Promise<Way | undefined> {
    const own = await this.findDriver();
    if (!own || signal.aborted) return;
    this.set({ own });
    if (kilometresBetween(own, place.location) < ARRIVED) return void this.tell("TOO_CLOSE");
    if (place.free > 0) {
      if (!(await this.isInCity(own, signal))) return;
    } else {
      this.set({ isPreparing: false });
      if (!(await this.asks("QUESTION_BUSY_SURE")) || signal.aborted) return;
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
    if ((await this.asks("QUESTION_CANCEL")) && !signal.aborted) this.stop();
  };

  private async tick(signal: AbortSignal) {
    if (Common.isComponentFocused?.[this.screen]) {
      this.unseenSince = undefined;
      // Nobody knows where she is any more: the buttons still end the drive.
      if (!(await tryEnableGPS({ allowUnifiedError: true })).status) return;
      const position = await getCurrentPosition("parking", 0);
      if (signal.aborted) return;
      if (position) this.follow(position.coords);
      this.offerOther();
    } else if (!Common.connected) {
      // Where there is no network the app shows nothing else. She hasn't looked away.
      this.unseenSince = undefined;
    } else {
      this.unseenSince ??= Date.now();
      if (Date.now() - this.unseenSince >= GIVEN_UP) this.stop();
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

  /** Another way from where she is. Without an answer, the next tick asks again. */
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

  /** What the sensors say now. */
  async update(places: readonly Place[]) {
    this.places = places;
    const { drive } = this.state;
    if (!drive) return;
    this.set({ drive: { ...drive, target: this.knownTarget(drive) ?? { ...drive.target, free: 0 } } });
    await this.offerOther();
  }

  private knownTarget = ({ target }: Drive) => this.places.find(({ id }) => String(id) === String(target.id));

  /** When somebody has taken the place, the driver is offered the nearest other one, once no other message shows. */
  private async offerOther() {
    const { drive } = this.state;
    if (!drive || drive.target.free > 0) return;
    const known = this.knownTarget(drive);
    const mayAsk = this.mayOffer || !(known || this.drivesOn);
    if (!mayAsk || this.isAsking || Common.isAlert()) return;

    const { signal } = this.run;
    this.isAsking = true;
    const wantsOther = await this.asks("QUESTION_NEXT");
    if (signal.aborted) return;
    this.mayOffer = wantsOther;
    if (wantsOther) await this.changeTarget(signal);
    // There is nothing left to drive to.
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
    const wantsToStop = await this.asks("QUESTION_BUSY_CANCEL");
    if (signal.aborted) return;
    if (wantsToStop) this.stop();
    this.mayOffer = false;
    this.drivesOn = true;
  }
}
