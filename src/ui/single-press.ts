/** How long after a tap a button acts. */
const BUTTON_ACTS_AFTER = 1000;

/**
 * Makes a double tap on a button count once. A button acts some time after each tap, so the second action comes when
 * the first may be over already: what it asked the city for would be asked again.
 */
export function singly<Given extends unknown[]>(
  action: (...given: Given) => void,
  within = BUTTON_ACTS_AFTER,
) {
  let last = Number.NEGATIVE_INFINITY;
  return (...given: Given) => {
    if (Date.now() - last < within) return;
    last = Date.now();
    action(...given);
  };
}
