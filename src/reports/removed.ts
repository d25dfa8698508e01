type Listener = (id: unknown) => void;

const listeners = new Set<Listener>();

/** Tells the screens below that a report is gone. */
export function tellRemoved(id: unknown) {
  for (const listener of listeners) listener(id);
}

export function onRemoved(listener: Listener): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
