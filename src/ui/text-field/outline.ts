export const LINE = 1;
const RADIUS = 30;

/**
 * The line round a field: clockwise from the right end of the label's gap to its left end, or all the way round. The
 * gap may begin within the first corner.
 */
export function outline(width: number, height: number, gap?: { from: number; to: number }) {
  const edge = LINE / 2;
  const [right, bottom] = [width - edge, height - edge];
  const radius = Math.min(RADIUS, (bottom - edge) / 2);
  const straight = edge + radius;
  const corner = (x: number, y: number) => `A${radius} ${radius} 0 0 1 ${x} ${y}`;
  const from = Math.min(gap?.from ?? straight, straight);
  const top = straight - Math.sqrt(radius ** 2 - (straight - from) ** 2);
  return [
    `M${Math.min(gap?.to ?? straight, right - radius)} ${edge}`,
    `H${right - radius}`,
    corner(right, straight),
    `V${bottom - radius}`,
    corner(right - radius, bottom),
    `H${straight}`,
    corner(edge, bottom - radius),
    `V${straight}`,
    corner(from, top),
  ].join("");
}
