/** Tells components that a store outside React has changed: its `subscribe` is for `useSyncExternalStore`. */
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
