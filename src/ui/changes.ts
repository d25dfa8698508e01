/** Tells components of changes to what React doesn't know, by way of `useSyncExternalStore`. */
export class Changes {
  private readonly listeners = new Set<() => void>();

  announce() {
    for (const listener of this.listeners) listener();
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };
}
