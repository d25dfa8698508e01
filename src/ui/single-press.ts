/** How long after a tap a button acts. */
const BUTTON_ACTS_AFTER = 1000;

/**
 * Makes a double tap on a button count once. A button acts some time after each tap, so the second action comes when
 * the first may be over already: what it asked the city for would be asked again.
 */
export function singly<Given extends unknown[]>(action: (...given: Given) => void) {
  let last = Number.NEGATIVE_INFINITY;
  return (...given: Given) => {
    if (Date.now() - last < BUTTON_ACTS_AFTER) return;
    last = Date.now();
    action(...given);
  };
}
