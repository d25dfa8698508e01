type Moment = "begins" | "ends";

const listeners: Record<Moment, Set<() => void>> = { begins: new Set(), ends: new Set() };

/**
 * Runs `act` each time a session begins or ends. Code that keeps a user's data clears it when the session ends, and
 * asks for answers again when one begins. Gives the function that stops it.
 *
 *     onSession("ends", () => album.clear());
 */
export function onSession(moment: Moment, act: () => void): () => void {
  listeners[moment].add(act);
  return () => void listeners[moment].delete(act);
}

let changes = 0;

/** The returned function says whether a session has begun or ended since this call. */
export function watchSession(): () => boolean {
  const before = changes;
  return () => changes !== before;
}

export const announce = (moment: Moment) => {
  changes += 1;
  for (const act of [...listeners[moment]]) act();
};
