export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

const MARGIN = 20;
const GAP = 4;

/**
 * Where a list opens: below its field, else above it, else as near as possible. `free` is the part of the window between
 * the phone's own bars.
 */
export function placeFor(field: Box, listHeight: number, free: { top: number; bottom: number }): Box {
  const height = Math.min(listHeight, free.bottom - free.top - 2 * MARGIN);
  const below = field.y + field.height + GAP;
  const above = field.y - GAP - height;
  const lowest = free.bottom - MARGIN - height;
  const y = below <= lowest ? below : above >= free.top + MARGIN ? above : lowest;
  return { x: field.x, y, width: field.width, height };
}
