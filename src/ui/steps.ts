import { useSyncExternalStore } from "react";
import { Changes } from "./changes";

/** The way that somebody has taken into a screen with levels or steps of its own. */
export class Steps<Step> {
  private readonly changes = new Changes();

  constructor(private taken: readonly Step[] = []) {}

  private take(taken: readonly Step[]) {
    this.taken = taken;
    this.changes.announce();
  }

  go = (step: Step) => this.take([...this.taken, step]);

  /** Goes on from here so that the way back leaves this step out. */
  goInstead = (step: Step) => this.take([...this.taken.slice(0, -1), step]);

  /** One step back; false where the way began. */
  back = () => {
    if (this.taken.length === 0) return false;
    this.take(this.taken.slice(0, -1));
    return true;
  };

  backTo(step: Step) {
    const place = this.taken.indexOf(step);
    if (place >= 0 && place < this.taken.length - 1) this.take(this.taken.slice(0, place + 1));
  }

  use = () => useSyncExternalStore(this.changes.subscribe, () => this.taken);
}
