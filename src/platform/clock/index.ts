/**
 * Milliseconds on a clock that can't be changed by the user. It measures how long something has taken, not the time of
 * day.
 */
export const sinceBoot = () => performance.now();
