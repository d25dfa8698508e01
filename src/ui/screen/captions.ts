import { createContext, useContext, useEffect, useState, useSyncExternalStore } from "react";
import { Changes } from "../changes";
import { usePageShown } from "../pages/shown";

interface Caption {
  /** What the header says. The innermost part decides. */
  title?: string;
  /** Under which name it is reported, after the names of what is around it. */
  name?: string;
}

/** What the parts of a screen that are on show are called. */
export class Captions {
  private readonly changes = new Changes();
  private readonly told = new Map<number, Caption>();
  private places = 0;

  subscribe = this.changes.subscribe;
  /** Taken while drawing, which a part does after the one around it. */
  takePlace = () => this.places++;

  tell(place: number, caption: Caption) {
    this.told.set(place, caption);
    this.changes.announce();
    return () => {
      this.told.delete(place);
      this.changes.announce();
    };
  }

  private get fromOutside() {
    return [...this.told].sort(([a], [b]) => a - b).map(([, caption]) => caption);
  }

  title = () => this.fromOutside.findLast(({ title }) => title)?.title;
  name = () => this.fromOutside.flatMap(({ name }) => name || []).join(" - ");
}

export const CaptionsContext = createContext(new Captions());

/** Says what the caller is called, for as long as it is on show. */
export function useCaption({ title, name }: Caption) {
  const captions = useContext(CaptionsContext);
  const [place] = useState(captions.takePlace);
  const isShown = usePageShown();
  useEffect(
    () => (isShown ? captions.tell(place, { title, name }) : undefined),
    [captions, place, isShown, title, name],
  );
}

export function useTitle() {
  const captions = useContext(CaptionsContext);
  return useSyncExternalStore(captions.subscribe, captions.title);
}
