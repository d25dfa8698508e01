export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

const MARGIN = 20;
const GAP = 4;

/** Where a list opens: below its field, else above it, else as near as the window lets it. */
export function placeFor(field: Box, listHeight: number, windowHeight: number): Box {
  const height = Math.min(listHeight, windowHeight - 2 * MARGIN);
  const below = field.y + field.height + GAP;
  const above = field.y - GAP - height;
  const lowest = windowHeight - MARGIN - height;
  const y = below <= lowest ? below : above >= MARGIN ? above : lowest;
  return { x: field.x, y, width: field.width, height };
}
