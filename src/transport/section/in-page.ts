import { createContext, useContext, useEffect, useEffectEvent, useState } from "react";
import type { TextKey } from "@/i18n";
import { Changes } from "@/ui/changes";

/** What a part of a page tells the section around it. Left out: the part around this one decides. */
export interface InPage {
  /** Closes what was opened last, and says whether there was anything. */
  back?: () => boolean;
  /** A key of the section `transport`, or false for the page's own name. */
  title?: TextKey<"transport"> | false;
  /** Under which it is reported, after the page's. */
  name?: string;
}

/** What the parts of the page in front have told. The innermost part is asked first. */
export class PageParts {
  private readonly parts = new Map<number, InPage>();
  private readonly changes = new Changes();
  private last = 0;

  subscribe = this.changes.subscribe;
  takePlace = () => this.last++;

  set(place: number, part: InPage) {
    this.parts.set(place, part);
    this.changes.announce();
    return () => {
      this.parts.delete(place);
      this.changes.announce();
    };
  }

  private get innermostFirst() {
    return [...this.parts].sort(([a], [b]) => b - a).map(([, part]) => part);
  }

  back = () => this.innermostFirst.some((part) => part.back?.());
  title = () => this.innermostFirst.find(({ title }) => title !== undefined)?.title || undefined;
  screenName = () => this.innermostFirst.find(({ name }) => name)?.name;
}

export const PageContext = createContext(new PageParts());

/** For what stands in a page of the section: its title, its name, and what the back button does in it. */
export function useInPage({ back, title, name }: InPage) {
  const parts = useContext(PageContext);
  // Taken while drawing, which a part does after the one around it.
  const [place] = useState(parts.takePlace);
  const onBack = useEffectEvent(() => back?.() ?? false);
  useEffect(() => parts.set(place, { back: () => onBack(), title, name }), [parts, place, title, name]);
}
