import { createContext, useContext, useEffect, useState, useSyncExternalStore } from "react";
import { Changes } from "../changes";
import { usePageShown } from "../pages/shown";

interface Caption {
  /** The text of the header. The innermost part decides. */
  title?: string;
  /** The name under which the part is reported, after the names of what is around it. */
  name?: string;
}

/** The titles and names of the parts of a screen that are on show. */
export class Captions {
  private readonly changes = new Changes();
  private readonly told = new Map<number, Caption>();
  private places = 0;

  subscribe = this.changes.subscribe;
  /** Called while drawing: an outer part is drawn before the parts in it. */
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

/** Sets the title in the header, and the name under which the page is reported, for as long as the caller is on show. */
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
