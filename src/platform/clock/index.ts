/** Milliseconds on a clock that nobody can set. It tells how long something has taken, not what time it is. */
export const sinceBoot = () => performance.now();
