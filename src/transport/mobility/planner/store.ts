import type { AlertKey } from "@/i18n";
import { api } from "@/services/api";
import type { RequestOptions } from "@/services/http";
import { withoutNulls } from "@/services/values";
import { Changes } from "@/ui/changes";
import { isInterrupted } from "@/ui/screen/focus";
import type { Filters } from "../filters";
import { isLocated, type LocatedAddress, type PlannerAddress } from "./address";
import { addSearchHistory, type PlannerSearchRecord } from "./history";
import { type Found, getCoordsByAddress, getCoordsByCurrentLocation } from "./places";
import { byDuration, type Itinerary, keptItineraries, planQuery, pointOf } from "./plan";

/** The two fields. Turned around, a trip begins at the place in `to`. */
export type End = "from" | "to";

export interface Field {
  place: PlannerAddress;
  /** It is being looked for: the text, or where the person is. */
  seeking?: "text" | "own";
  /** Counts what was chosen in place of typing. */
  choices: number;
}

export interface PlanResult {
  address: PlannerSearchRecord;
  itineraries: readonly Itinerary[];
  /** When it came. */
  since: number;
}

interface State {
  from: Field;
  to: Field;
  isReversed: boolean;
  /** The field that was touched last: what is chosen goes there. */
  focused?: End;
  isSearching: boolean;
  result?: PlanResult;
  /** In milliseconds; without it, the trip begins now. */
  leaveAt?: number;
}

/** After so long, a trip that begins now has left. */
const OLD = 2 * 60_000;
const nowhere: Field = { place: { address: "", coords: false }, choices: 0 };
const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/**
 * Where somebody wants to go, and the ways there. As soon as both places are known the ways are asked for, in whatever
 * order the places came.
 */
export class Plan {
  state: State = { from: nowhere, to: nowhere, isReversed: false, isSearching: false };
  /** Which vehicles may be rented; without filters only public transport is wanted. */
  filters?: Filters;
  private isCovered = false;
  /** Of a field that was covered meanwhile. */
  private untold?: { end: End; alert: AlertKey };
  private readonly changes = new Changes();
  /** What each field waits for: whatever else comes is too late. */
  private readonly sought: Partial<Record<End, AbortController>> = {};
  /** The field in which somebody is typing. */
  private typing?: End;
  /** A trip waits for what she types there. */
  private isAwaited = false;
  /** A field that was left to touch something below it: what was typed there may not be wanted any more. */
  private left?: { end: End; isAwaited: boolean };
  private closing = new AbortController();
  private asking = new AbortController();

  constructor(
    private readonly whenFocused: string,
    private readonly say: (alert: AlertKey) => void,
  ) {}

  private tell(alert: AlertKey) {
    if (!this.closing.signal.aborted) this.say(alert);
  }

  subscribe = this.changes.subscribe;

  /** Whatever comes after the planner was closed is dropped. */
  open = () => {
    this.closing = new AbortController();
    return () => {
      for (const search of [this.closing, this.asking, this.sought.from, this.sought.to]) search?.abort();
    };
  };

  private set(change: Partial<State>) {
    if (this.closing.signal.aborted) return;
    this.state = { ...this.state, ...change };
    this.changes.announce();
  }

  private setField(end: End, change: Partial<Field>) {
    this.set({ [end]: { ...this.state[end], ...change } });
  }

  /** Somebody wants to type there. A phone may take long to know where it is: she needn't wait for that. */
  enter = (end: End) => {
    this.typing = end;
    this.set({ focused: end });
    if (this.state[end].seeking !== "own") return;
    this.forget(end);
    this.setField(end, { seeking: undefined });
    this.isAwaited = true;
  };
  forgetFocus = () => this.set({ focused: undefined });
  drop = () => this.set({ result: undefined });
  turnAround = () => {
    this.set({ isReversed: !this.state.isReversed, result: undefined });
    this.search();
  };

  /** Whoever comes back later, and wants to leave now, needs ways that haven't left. */
  renew = () => {
    const { result, leaveAt } = this.state;
    if (result && leaveAt === undefined && Date.now() - result.since > OLD) this.search(true);
  };

  /** A field was left with this text in it, perhaps for one of the rows below. */
  leave = (end: End, typed: string, isForRow = false) => {
    const { place, seeking } = this.state[end];
    const isAwaited = this.typing === end && this.isAwaited;
    this.typing = undefined;
    this.isAwaited = false;
    const text = typed.trim();
    if (seeking === "text") return;
    if (text !== place.address) {
      this.drop();
      this.setField(end, { place: { address: text, coords: false } });
    }
    if (seeking || isInterrupted()) return;
    if (isForRow) this.left = { end, isAwaited };
    else this.take(end, isAwaited);
  };

  private take(end: End, isAwaited: boolean) {
    const { place } = this.state[end];
    if (!place.address) {
      if (isAwaited) this.complete(end);
    } else if (!isLocated(place)) this.locate(end);
    else if (!this.state.result) this.search();
  }

  /** What an earlier search brings for a field counts no more. */
  private forget(end: End) {
    this.sought[end]?.abort();
    if (this.untold?.end === end) this.untold = undefined;
    if (this.left?.end === end) this.left = undefined;
  }

  /**
   * While something lies over the fields, nobody is told that one's place wasn't found: she may choose another one there.
   * Whoever comes back without one means what she has typed.
   */
  cover = (isCovered: boolean) => {
    this.isCovered = isCovered;
    if (isCovered) return;
    const { untold, left } = this;
    this.untold = undefined;
    this.left = undefined;
    if (untold) this.tell(untold.alert);
    if (left) this.take(left.end, left.isAwaited);
  };

  /** A place that didn't have to be typed. */
  choose = (end: End, place: LocatedAddress) => {
    this.forget(end);
    if (this.typing === end) this.typing = undefined;
    this.setField(end, { place, seeking: undefined, choices: this.state[end].choices + 1 });
    this.complete(other(end));
  };

  /** Begins or ends where the person is. What was typed there needn't be found any more. */
  chooseOwn = async (end: End) => {
    if (this.state[end].seeking !== "own")
      await this.seek(end, "own", (options) => getCoordsByCurrentLocation(this.whenFocused, options));
  };

  private locate = (end: End) =>
    this.seek(end, "text", (options) =>
      getCoordsByAddress(this.state[end].place.address, { onlyBest: true, ...options }),
    );

  private async seek(end: End, seeking: Field["seeking"], find: (options: RequestOptions) => Promise<Found>) {
    this.forget(end);
    const search = new AbortController();
    this.sought[end] = search;
    this.setField(end, { seeking });
    const { places: [place] = [], alert } = await find({ signal: search.signal });
    if (search.signal.aborted) return;
    // Letters that were typed meanwhile would otherwise stay in sight.
    const choices = this.state[end].choices + Number(seeking === "own");
    this.setField(end, { seeking: undefined, ...(place && { place, choices }) });
    if (place) {
      if (this.typing === end) this.typing = undefined;
      this.complete(other(end));
    } else if (alert) {
      this.untold = { end, alert };
      this.cover(this.isCovered);
    }
  }

  /** One place of a trip is known: the other one is found too, if need be. Whoever doesn't say where she starts is there. */
  private complete(end: End) {
    const { place, seeking } = this.state[end];
    if (seeking) return;
    if (this.typing === end) this.isAwaited = true;
    else if (isLocated(place)) this.search();
    else if (place.address) this.locate(end);
    else if (end === "from") this.chooseOwn("from");
  }

  setTime = (leaveAt: number | undefined) => {
    if (leaveAt !== undefined && (leaveAt < Date.now() - MINUTE || leaveAt > Date.now() + 8 * DAY)) {
      this.tell("PLANNER_TIME_ERROR");
      this.setTime(undefined);
      return;
    }
    const { leaveAt: before, result } = this.state;
    this.set({ leaveAt });
    // The ways on show may be for another time.
    if (leaveAt !== undefined || (result && before !== undefined)) this.search();
  };

  /** What the planner would be asked now; nothing before both places are known. */
  private wanted() {
    const { from, to, isReversed, leaveAt } = this.state;
    const [start, end] = isReversed ? [to.place, from.place] : [from.place, to.place];
    if (!isLocated(start) || !isLocated(end) || start.address === end.address) return;
    return { start, end, ...planQuery(this.filters, leaveAt) };
  }

  /** Nobody has to wait for a server that doesn't answer. */
  giveUp = () => {
    this.asking.abort();
    this.set({ isSearching: false });
  };

  /** Asks for the ways between the two places, if both are known. What nobody has asked for fails without a word. */
  search = async (isQuiet = false): Promise<void> => {
    const wanted = this.wanted();
    if (this.state.isSearching || !wanted) return;
    const { start, end, query, refusal } = wanted;
    if (refusal) {
      this.drop();
      return this.tell(refusal);
    }
    this.set({ isSearching: true });
    this.asking = new AbortController();
    const { signal } = this.asking;
    const found = await ways({ from: pointOf(start), to: pointOf(end), extra: query }, { signal });
    if (signal.aborted) return;
    const now = this.wanted();
    if (now?.start !== start || now.end !== end || now.query !== query) {
      // Another time was chosen meanwhile, or another place: these ways are for the old one.
      this.set({ isSearching: false });
      return this.search();
    }
    const itineraries = found && keptItineraries(found, this.filters).sort(byDuration);
    if (!itineraries?.length) {
      this.set({ isSearching: false });
      if (isQuiet) return;
      return this.tell(found ? "PLANNER_PATH_NOT_FOUND" : "PLANNER_PATH_NETWORK_ERROR");
    }
    const address = {
      srcLocation: start.address,
      srcCoords: start.coords,
      dstLocation: end.address,
      dstCoords: end.coords,
    };
    this.set({ isSearching: false, result: { address, itineraries, since: Date.now() } });
    await addSearchHistory(address).catch(() => {});
  };
}

const other = (end: End): End => (end === "from" ? "to" : "from");

/** Nothing: the city hasn't answered. */
async function ways(
  ...wanted: Parameters<typeof api.transport.getZevedRoute>
): Promise<readonly Itinerary[] | undefined> {
  try {
    const { data: reply } = await api.transport.getZevedRoute(...wanted);
    const found: Itinerary[] = Array.isArray(reply?.itineraries) ? reply.itineraries : [];
    return found.map((itinerary) => ({ ...itinerary, legs: (itinerary.legs ?? []).map(withoutNulls) }));
  } catch {
    return undefined;
  }
}
