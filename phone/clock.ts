interface Timer {
  at: number;
  run: () => void;
  every?: number;
}

/** The phone's time passes only when a test lets it, so tests don't wait, and a busy machine makes no difference. */
export class Clock {
  time = Date.now();
  private readonly timers = new Map<number, Timer>();
  private last = 0;

  start = (run: () => void, delay = 0, every?: number) => {
    this.last += 1;
    this.timers.set(this.last, { at: this.time + Math.max(1, delay || 0), run, every });
    return this.last;
  };

  stop = (id: number) => void this.timers.delete(id);

  /** `rest` is awaited before each step, for work that needs real time. */
  async pass(milliseconds: number, rest: () => Promise<void>) {
    const end = this.time + milliseconds;
    for (;;) {
      await rest();
      let next: [id: number, timer: Timer] | undefined;
      for (const timer of this.timers) if (!next || timer[1].at < next[1].at) next = timer;
      if (!next || next[1].at > end) break;
      const [id, { at, run, every }] = next;
      this.time = at;
      if (every) this.timers.set(id, { at: at + Math.max(1, every), run, every });
      else this.timers.delete(id);
      run();
    }
    this.time = end;
  }
}
