import {
  createContext,
  type ReactNode,
  type RefObject,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
  useSyncExternalStore,
} from "react";
import type { HostInstance } from "react-native";
import { Changes } from "../changes";

interface Stop {
  view: HostInstance;
  /** "next" leads to a field, "go" presses a button. */
  hint: "next" | "go";
  go: () => void;
}

/** What the browser and React Native call DOCUMENT_POSITION_FOLLOWING. */
const FOLLOWING = 4;

const isAfter = (one: HostInstance, other: HostInstance) =>
  Boolean(other.compareDocumentPosition(one) & FOLLOWING);

class Stops {
  private readonly changes = new Changes();
  private readonly all = new Set<Stop>();

  readonly subscribe = this.changes.subscribe;

  join(stop: Stop) {
    this.all.add(stop);
    this.changes.announce();
    return () => {
      this.all.delete(stop);
      this.changes.announce();
    };
  }

  after(view: HostInstance | null) {
    if (!view) return undefined;
    let next: Stop | undefined;
    for (const stop of this.all)
      if (isAfter(stop.view, view) && (!next || isAfter(next.view, stop.view))) next = stop;
    return next;
  }
}

const StopsContext = createContext<Stops | undefined>(undefined);

/** Within it, the keyboard's own key leads from field to field, and from the last one to the main button. */
export function KeyboardWay({ children }: { children: ReactNode }) {
  const outer = useContext(StopsContext);
  const [own] = useState(() => new Stops());
  return <StopsContext value={outer ?? own}>{children}</StopsContext>;
}

/** Adds a field or a button to the stops, while `isOpen`. */
export function useStop(
  view: RefObject<HostInstance | null>,
  hint: Stop["hint"],
  isOpen: boolean,
  act: () => void,
) {
  const stops = useContext(StopsContext);
  const go = useEffectEvent(act);
  useEffect(() => {
    if (isOpen && view.current) return stops?.join({ view: view.current, hint, go: () => go() });
  }, [stops, view, hint, isOpen]);
}

const noChanges = () => () => {};

/** Properties of a text field whose keyboard leads on to the next stop. */
export function useNextStop(view: RefObject<HostInstance | null>) {
  const stops = useContext(StopsContext);
  const hint = useSyncExternalStore(stops?.subscribe ?? noChanges, () => stops?.after(view.current)?.hint);
  return {
    enterKeyHint: hint,
    // The keyboard stays for the next field.
    submitBehavior: hint === "next" ? "submit" : "blurAndSubmit",
    onSubmitEditing: () => stops?.after(view.current)?.go(),
  } as const;
}
