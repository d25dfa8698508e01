const listeners = new Set<() => void>();

/** For `useSyncExternalStore`. */
export function onChange(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Wraps a record so that each change to a member calls the listeners. */
export const followed = <Shared extends object>(record: Shared) =>
  new Proxy(record, {
    set(...change) {
      const isSet = Reflect.set(...change);
      for (const listener of [...listeners]) listener();
      return isSet;
    },
  });
