import type { AlertKey } from "@/i18n";
import { api } from "@/services/api";
import { POSITION_LASTS } from "@/services/location";
import { from, list, readReply, record } from "@/services/replies";
import { Changes } from "@/ui/changes";
import { isInterrupted } from "@/ui/screen/in-front";
import type { Filters } from "../filters";
import { isLocated, type LocatedAddress, type PlannerAddress } from "./address";
import { addSearchHistory, type PlannerSearchRecord } from "./history";
import { getCoordsByAddress, getCoordsByCurrentLocation } from "./places";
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
 * The state of the trip planner: two places, and the trips between them.
 *
 * Each place that is chosen or found makes the planner look for the other one. Once both are known, it searches for trips. It
 * waits with that while the user types in a field, and while a page covers the fields.
 */
export class Plan {
  state: State = { from: nowhere, to: nowhere, isReversed: false, isSearching: false };
  /** The vehicles that may be rented. Without filters, only public transport is used. */
  filters?: Filters;
  private readonly changes = new Changes();
  /** The field with the cursor. What is typed there is known once the user leaves it. */
  private typing?: End;
  private isCovered = false;
  /** What is to be done for a field once the user has left it, and no page covers it any more. */
  private readonly next: Partial<Record<End, () => void>> = {};
  /** The running search of each field. A new one cancels the one before. */
  private readonly lookups: Partial<Record<End, AbortController>> = {};
  /**
   * The filters and the time of the last search that the city answered, as the planner's parameters. Empty if there are no
   * trips and a search is still to be answered, missing if there is nothing to search for again.
   */
  private searched?: string;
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

  /**
   * The field that a row below fills: the one used last, as long as it has no place. After that, it depends on the row:
   * - The phone's position goes to `from`, or to `to` if only that is missing.
   * - Any other place goes to `to`, or to `from` if the way back begins at `to`. For a recent destination, this holds from the
   *   start.
   */
  fieldFor(row: "place" | "own" | "recent"): End {
    const { focused, isReversed, ...fields } = this.state;
    const isGiven = (end: End) => isLocated(fields[end].place) || Boolean(fields[end].seeking);
    // A browser takes the cursor away before it tells the row of the tap.
    const isInUse = (end: End) => this.typing === end || Boolean(this.next[end]);
    if (row !== "recent" && focused && (isInUse(focused) || !isGiven(focused))) return focused;
    if (row === "own") return isLocated(fields.from.place) && !isGiven("to") ? "to" : "from";
    return isReversed && isGiven("to") ? "from" : "to";
  }

  forgetFocus = () => this.set({ focused: undefined });

  /**
   * A field got the focus. Typing there cancels the search for the phone's position, which may take long. If nothing is typed, it
   * begins anew.
   */
  enter = (end: End) => {
    this.typing = end;
    this.set({ focused: end });
    if (this.state[end].seeking !== "own") return;
    this.cancel(end);
    this.need(end);
  };

  /**
   * A field was left, or emptied by its button. `isForRow`: a row below is being tapped, so the text is looked up only if that
   * row sets no place.
   */
  leave = (end: End, typed: string, isForRow = false) => {
    if (this.typing === end) this.typing = undefined;
    const { place, seeking } = this.state[end];
    const address = typed.trim();
    if (address !== place.address) {
      this.clearResult();
      this.setField(end, { place: { address, coords: false }, foundAt: undefined });
      // If only this place is missing now, the rows below are for it.
      if (!address && this.state[other(end)].place.address) this.set({ focused: end });
    }
    if (seeking || isInterrupted()) return;
    if (!this.state.result) this.next[end] ??= () => this.findPlace(end);
    if (!isForRow) this.goOn(end);
  };

  /** Call it when a page covers the fields, on which a place may be chosen, and when they show again. */
  setCovered = (isCovered: boolean) => {
    this.isCovered = isCovered;
    this.goOn("from");
    this.goOn("to");
  };

  private goOn(end: End) {
    const next = this.next[end];
    if (!next || this.isCovered) return;
    delete this.next[end];
    next();
  }

  /**
   * The other place is known, so this one is needed. Without a start, the trip begins at the phone's position. `replaced`: what
   * the other field held before the user chose its place.
   */
  private need(end: End, replaced?: Field) {
    if (this.state[end].seeking) return;
    this.next[end] = () => {
      const { place } = this.state[end];
      const isSame = isLocated(place) && place.address === this.state[other(end)].place.address;
      if (end === "from" && !place.address) this.chooseOwn("from");
      else if (isSame && replaced && isLocated(replaced.place) && !this.mayHaveLeft(end)) {
        // The place that was chosen for the other field is in this one already: the user wants to go the other way.
        this.setField(other(end), { place: replaced.place, foundAt: replaced.foundAt });
        this.turnAround();
      } else this.findPlace(end);
    };
    if (this.typing !== end) this.goOn(end);
  }

  /** Looks up what was typed. If its place is known already, searches for trips. */
  private findPlace(end: End) {
    const { place } = this.state[end];
    if (isLocated(place)) this.search();
    else if (place.address) this.lookUp(end, "text");
  }

  /** Sets a place that didn't have to be typed. `foundAt`: when the phone was there. */
  choose = (end: End, place: LocatedAddress, foundAt?: number) => {
    this.cancel(end);
    if (this.typing === end) this.typing = undefined;
    const replaced = this.state[end];
    this.setField(end, { place, foundAt, choices: replaced.choices + 1 });
    this.need(other(end), foundAt === undefined ? replaced : undefined);
  };

  /** Sets the phone's position as a place of the trip, and cancels the search for the typed text. */
  chooseOwn = async (end: End) => {
    if (this.state[end].seeking !== "own") await this.lookUp(end, "own");
  };

  private async lookUp(end: End, seeking: "text" | "own") {
    this.cancel(end);
    const search = new AbortController();
    const options = { signal: search.signal };
    this.lookups[end] = search;
    this.setField(end, { seeking });
    const { places: [place] = [], alert } = await (seeking === "own"
      ? getCoordsByCurrentLocation(this.whenFocused, options)
      : getCoordsByAddress(this.state[end].place.address, options));
    if (search.signal.aborted) return;
    if (place && seeking === "own") this.choose(end, place, Date.now());
    else if (place) {
      this.setField(end, { place, seeking: undefined });
      this.need(other(end));
    } else {
      // If the phone isn't found again, the earlier place counts like any address: otherwise no trip could begin there.
      this.setField(end, { seeking: undefined, foundAt: undefined });
      this.next[end] = () => alert && this.tell(alert);
      this.goOn(end);
    }
  }

  /** Drops everything that is pending for a field. */
  private cancel(end: End) {
    this.lookups[end]?.abort();
    delete this.next[end];
    this.setField(end, { seeking: undefined });
  }

  /** The field of the place where the trip begins. */
  private get firstField(): End {
    return this.state.isReversed ? "to" : "from";
  }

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
