import { useSyncExternalStore } from "react";
import { Changes } from "@/ui/changes";

/** The way that somebody has taken into a screen with levels of its own. */
export class Steps<Step> {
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
