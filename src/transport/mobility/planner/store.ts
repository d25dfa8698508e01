import type { AlertKey } from "@/i18n";
import { api } from "@/services/api";
import type { RequestOptions } from "@/services/http";
import { POSITION_LASTS } from "@/services/location";
import { from, list, readReply, record } from "@/services/replies";
import { Changes } from "@/ui/changes";
import { isInterrupted } from "@/ui/screen/in-front";
import type { Filters } from "../filters";
import { isLocated, type LocatedAddress, type PlannerAddress } from "./address";
import { addSearchHistory, type PlannerSearchRecord } from "./history";
import { type Found, getCoordsByAddress, getCoordsByCurrentLocation } from "./places";
import { byDuration, type Itinerary, itinerary, keptItineraries, planQuery, pointOf } from "./plan";

/** The two fields. After `turnAround`, the trip begins at the place in `to`. */
export type End = "from" | "to";

export interface Field {
  place: PlannerAddress;
  /** Set while the typed text, or the phone's own position, is being looked up. */
  seeking?: "text" | "own";
  /** Increases when a place is set without typing, so that the text field shows it. */
  choices: number;
  /** When the phone has found this place: the user moves on, so it counts only for some minutes. */
  foundAt?: number;
}

export interface PlanResult {
  address: PlannerSearchRecord;
  /** The trip begins at the phone's position. */
  isFromHere: boolean;
  itineraries: readonly Itinerary[];
  /** When the answer came, in milliseconds. */
  since: number;
}

interface State {
  from: Field;
  to: Field;
  isReversed: boolean;
  /** The field that was used last. */
  focused?: End;
  isSearching: boolean;
  result?: PlanResult;
  /** In milliseconds. Without it, the trip begins now. */
  leaveAt?: number;
}

/** A trip that was to begin "now" has left after so many milliseconds. */
const MAX_AGE = 2 * 60_000;
const nowhere: Field = { place: { address: "", coords: false }, choices: 0 };
const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/**
 * The state of the trip planner: two places, and the trips between them. It searches as soon as both places are
 * known, in whichever order they come.
 */
export class Plan {
  state: State = { from: nowhere, to: nowhere, isReversed: false, isSearching: false };
  /** The vehicles that may be rented. Without filters, only public transport is used. */
  filters?: Filters;
  private isCovered = false;
  /** A failed search whose message waits until the fields are no longer covered. */
  private pendingAlert?: { end: End; alert: AlertKey };
  private readonly changes = new Changes();
  /** The running search of each field. A new one cancels the one before. */
  private readonly lookups: Partial<Record<End, AbortController>> = {};
  private typing?: End;
  /** The other place is known, so the search for trips begins when the field in `typing` is left. */
  private isSearchWaiting = false;
  /**
   * The filters and the time of the last search that the city answered, as the planner's parameters. Empty if there are no
   * trips and a search is still to be answered, missing if there is nothing to search for again.
   */
  private searched?: string;
  /** A field that was left by a tap on a row below. Its text is looked up only if that row doesn't set a place. */
  private leftForRow?: { end: End; isSearchWaiting: boolean };
  private closing = new AbortController();
  private tripSearch = new AbortController();

  constructor(
    private readonly whenFocused: string,
    private readonly say: (alert: AlertKey) => void,
  ) {}

  private tell(alert: AlertKey) {
    if (!this.closing.signal.aborted) this.say(alert);
  }

  subscribe = this.changes.subscribe;

  /** Call it when the planner opens. The function that it returns cancels everything when the planner closes. */
  open = () => {
    this.closing = new AbortController();
    return () => {
      for (const search of [this.closing, this.tripSearch, this.lookups.from, this.lookups.to])
        search?.abort();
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

  /** A field got the focus. Typing there cancels the search for the phone's position, which may take long. */
  enter = (end: End) => {
    this.typing = end;
    this.set({ focused: end });
    if (this.state[end].seeking !== "own") return;
    this.cancelLookup(end);
    this.setField(end, { seeking: undefined });
    this.isSearchWaiting = true;
  };
  /** The field of the place where the trip begins. */
  private get firstField(): End {
    return this.state.isReversed ? "to" : "from";
  }
  /** Whether the user has gone on from a field: a row below that is tapped right after typing is for that field. */
  private isLeft = (end: End) => end !== (this.typing ?? this.leftForRow?.end);
  /** The field that gets a place from a row below: the one used last, or the destination once the start is there. */
  get wanted(): End {
    const { focused = "to", ...fields } = this.state;
    const { place, seeking } = fields[focused];
    const isStartThere = focused === this.firstField && this.isLeft(focused) && (isLocated(place) || seeking);
    return isStartThere ? other(focused) : focused;
  }
  /** The field that gets the phone's position from its row: the one used last, or the other one if only that is empty. */
  get wantedForOwn(): End {
    const { focused = "from", ...fields } = this.state;
    const next = fields[other(focused)];
    const isOtherMissing = isLocated(fields[focused].place) && !next.place.address && !next.seeking;
    return isOtherMissing && this.isLeft(focused) ? other(focused) : focused;
  }
  forgetFocus = () => this.set({ focused: undefined });
  clearResult = () => {
    this.searched = undefined;
    this.set({ result: undefined });
  };
  turnAround = () => {
    this.set({ isReversed: !this.state.isReversed, result: undefined });
    this.search();
  };

  /**
   * Called when the trips show again, or would if any had been found. Searches anew if the city hasn't answered for these
   * filters, or if the trips were to begin "now" and have left meanwhile.
   */
  refreshOldResult = () => {
    const { result, leaveAt } = this.state;
    if (this.searched !== undefined && this.searched !== this.request()?.query) this.search();
    else if (result && leaveAt === undefined && Date.now() - result.since > MAX_AGE) this.renew(result);
  };

  /** Searches for the next trips without a word, from where the user is by now. */
  private async renew(result: PlanResult) {
    const { firstField } = this;
    if (this.mayHaveLeft(firstField)) {
      const { signal } = this.closing;
      const { places: [place] = [] } = await getCoordsByCurrentLocation(undefined, { signal });
      // The user may have done something else meanwhile.
      if (this.typing || this.state.result !== result) return;
      const choices = this.state[firstField].choices + 1;
      // If the phone isn't found, the next trips begin at the earlier place.
      if (place) this.setField(firstField, { place, choices, foundAt: Date.now() });
    }
    this.search(true);
  }

  /** Whether a place is a position that the phone found so long ago that the user may be elsewhere. */
  private mayHaveLeft(end: End) {
    const { foundAt = Number.POSITIVE_INFINITY } = this.state[end];
    return Date.now() - foundAt > POSITION_LASTS;
  }

  /** A field lost the focus. `isForRow`: because of a tap on one of the rows below. */
  leave = (end: End, typed: string, isForRow = false) => {
    const { place, seeking } = this.state[end];
    const isSearchWaiting = this.typing === end && this.isSearchWaiting;
    this.typing = undefined;
    this.isSearchWaiting = false;
    const text = typed.trim();
    if (seeking === "text") return;
    if (text !== place.address) {
      this.clearResult();
      this.setField(end, { place: { address: text, coords: false }, foundAt: undefined });
      // Its button empties a field without the focus. If only that place is missing, the rows below are for it.
      if (!text && this.state[other(end)].place.address) this.set({ focused: end });
    }
    if (seeking || isInterrupted()) return;
    if (isForRow) this.leftForRow = { end, isSearchWaiting };
    else this.resolveText(end, isSearchWaiting);
  };

  private resolveText(end: End, isSearchWaiting: boolean) {
    const { place } = this.state[end];
    if (!place.address) {
      if (isSearchWaiting) this.findPlace(end);
    } else if (!isLocated(place)) this.locate(end);
    else if (!this.state.result) this.search();
  }

  /** Drops everything that is pending for a field. */
  private cancelLookup(end: End) {
    this.lookups[end]?.abort();
    if (this.pendingAlert?.end === end) this.pendingAlert = undefined;
    if (this.leftForRow?.end === end) this.leftForRow = undefined;
  }

  /**
   * Called when a page covers the fields, and when they show again. While they are covered, a failed search isn't
   * reported, since a place may be chosen there. If none was, the typed text is looked up afterwards.
   */
  setCovered = (isCovered: boolean) => {
    this.isCovered = isCovered;
    if (isCovered) return;
    const { pendingAlert, leftForRow } = this;
    this.pendingAlert = undefined;
    this.leftForRow = undefined;
    if (pendingAlert) this.tell(pendingAlert.alert);
    if (leftForRow) this.resolveText(leftForRow.end, leftForRow.isSearchWaiting);
  };

  /** Sets a place that didn't have to be typed. */
  choose = (end: End, place: LocatedAddress) => {
    this.cancelLookup(end);
    if (this.typing === end) this.typing = undefined;
    this.setField(end, {
      place,
      seeking: undefined,
      choices: this.state[end].choices + 1,
      foundAt: undefined,
    });
    this.findPlace(other(end));
    this.leftForRow = undefined;
  };

  /** Sets the phone's position as a place of the trip, and cancels the search for the typed text. */
  chooseOwn = async (end: End) => {
    if (this.state[end].seeking !== "own")
      await this.lookUp(end, "own", (options) => getCoordsByCurrentLocation(this.whenFocused, options));
  };

  private locate = (end: End) =>
    this.lookUp(end, "text", (options) => getCoordsByAddress(this.state[end].place.address, options));

  private async lookUp(
    end: End,
    seeking: Field["seeking"],
    find: (options: RequestOptions) => Promise<Found>,
  ) {
    this.cancelLookup(end);
    const search = new AbortController();
    this.lookups[end] = search;
    this.setField(end, { seeking });
    const { places: [place] = [], alert } = await find({ signal: search.signal });
    if (search.signal.aborted) return;
    // Replaces the letters that were typed meanwhile.
    const choices = this.state[end].choices + Number(seeking === "own");
    // If the phone isn't found again, the earlier place counts like any address: otherwise no trip could begin there.
    const foundAt = place && seeking === "own" ? Date.now() : undefined;
    this.setField(end, { seeking: undefined, foundAt, ...(place && { place, choices }) });
    if (place) {
      if (this.typing === end) this.typing = undefined;
      this.findPlace(other(end));
    } else if (alert) {
      this.pendingAlert = { end, alert };
      this.setCovered(this.isCovered);
    }
  }

  /**
   * The other place is known. Finds this one if need be, then searches for trips. Without a start, the trip begins
   * at the phone's position.
   */
  private findPlace(end: End) {
    const { place, seeking } = this.state[end];
    if (seeking) return;
    if (this.typing === end) this.isSearchWaiting = true;
    else if (isLocated(place)) this.search();
    else if (place.address) this.locate(end);
    else if (end === "from") this.chooseOwn("from");
  }

  setTime = (leaveAt: number | undefined) => {
    if (leaveAt !== undefined && (hasPassed(leaveAt) || leaveAt > Date.now() + 8 * DAY)) {
      this.tell("PLANNER_TIME_ERROR");
      this.setTime(undefined);
      return;
    }
    const { leaveAt: before } = this.state;
    this.set({ leaveAt });
    // The trips on show may be for another time.
    if (leaveAt !== undefined || (this.searched !== undefined && before !== undefined)) this.search();
  };

  /** What to search for now; `undefined` until both places are known. */
  private request() {
    const { from, to, isReversed, leaveAt } = this.state;
    const [start, end] = isReversed ? [to.place, from.place] : [from.place, to.place];
    if (!isLocated(start) || !isLocated(end) || start.address === end.address) return;
    return { start, end, ...planQuery(this.filters, leaveAt) };
  }

  /** Cancels the search for trips. */
  cancelSearch = () => {
    this.tripSearch.abort();
    this.set({ isSearching: false });
  };

  /** Searches for trips, if both places are known. `isQuiet`: a failure isn't reported, and the phone isn't looked for. */
  search = async (isQuiet = false): Promise<void> => {
    if (this.state.isSearching) return;
    const { firstField } = this;
    // The planner may have been open for hours: the user may be elsewhere by now, and the chosen time may have passed.
    if (!isQuiet && this.mayHaveLeft(firstField) && isLocated(this.state[other(firstField)].place))
      return this.chooseOwn(firstField);
    const wanted = this.request();
    if (!wanted) return;
    if (hasPassed(this.state.leaveAt)) {
      this.tell("PLANNER_TIME_ERROR");
      this.set({ leaveAt: undefined });
      return this.search(isQuiet);
    }
    const { start, end, query, refusal } = wanted;
    if (refusal) {
      this.clearResult();
      this.searched = "";
      return this.tell(refusal);
    }
    this.set({ isSearching: true });
    this.tripSearch = new AbortController();
    const { signal } = this.tripSearch;
    const found = await fetchItineraries(
      { from: pointOf(start), to: pointOf(end), extra: query },
      { signal },
    );
    if (signal.aborted) return;
    const now = this.request();
    if (now?.start !== start || now.end !== end || now.query !== query) {
      // The time or a place was changed meanwhile, so these trips are outdated.
      this.set({ isSearching: false });
      return this.search();
    }
    if (found) this.searched = query;
    else if (!this.state.result) this.searched = "";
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
    const isFromHere = this.state[firstField].foundAt !== undefined && !this.mayHaveLeft(firstField);
    this.set({ isSearching: false, result: { address, isFromHere, itineraries, since: Date.now() } });
    await addSearchHistory(address).catch(() => {});
  };
}

const hasPassed = (leaveAt: number | undefined) => leaveAt !== undefined && leaveAt < Date.now() - MINUTE;

const other = (end: End): End => (end === "from" ? "to" : "from");

const itinerariesIn = from(record({}, { itineraries: list(itinerary) }), ({ itineraries }) => itineraries);

/** `undefined` if the city doesn't answer. */
async function fetchItineraries(
  ...wanted: Parameters<typeof api.transport.getZevedRoute>
): Promise<readonly Itinerary[] | undefined> {
  try {
    return readReply(await api.transport.getZevedRoute(...wanted), itinerariesIn) ?? [];
  } catch {
    return undefined;
  }
}
