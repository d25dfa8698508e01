import { useSyncExternalStore } from "react";
import { Changes } from "@/ui/changes";
import type { Offer } from "./catalogue";

/** A place in the tree, an offer found there, or where its institution is. */
export type Step = { branch: number } | { offer: Offer } | { address: Offer };

/** The way that somebody has taken through the catalogue. */
export class Steps {
  private taken: readonly Step[] = [];
  private readonly changes = new Changes();

  private take(taken: readonly Step[]) {
    this.taken = taken;
    this.changes.announce();
  }

  go = (step: Step) => this.take([...this.taken, step]);

  /** One step back; false where the way began. */
  back() {
    if (this.taken.length === 0) return false;
    this.take(this.taken.slice(0, -1));
    return true;
  }

  use = () => useSyncExternalStore(this.changes.subscribe, () => this.taken);
}
