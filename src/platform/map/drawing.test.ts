/*
 * Checks the layout of drawings and the features made from markers as plain numbers, so nothing is
 * loaded or painted. Unless a test says otherwise, a marker has one picture of 40 by 50.
 */
import { expect, test } from "vitest";
import { drawingOf } from "./drawing";
import { overlay } from "./overlay";
import type { MapMarker } from "./types";

const picture = (width: number, height: number) => ({ source: { uri: `${width}.png`, width, height } });
const marker = (look: Partial<MapMarker>): MapMarker => ({
  id: "1",
  coordinate: { latitude: 54, longitude: 17 },
  pictures: [picture(40, 50)],
  ...look,
});

test("a marker's foot is on the coordinate, and smaller pictures are centred or at their given place", () => {
  const drawing = drawingOf(
    marker({ pictures: [picture(40, 50), picture(20, 20), { ...picture(10, 10), top: 7 }] }),
  );
  expect(drawing).toMatchObject({ width: 40, height: 50, anchor: "bottom" });
  // The second is centred at (40 - 20) / 2 = 10 and (50 - 20) / 2 = 15. The third is centred
  // across at 15, but keeps its own top of 7.
  expect(drawing.parts.map(({ box }) => box)).toEqual([
    [0, 0, 40, 50],
    [10, 15, 20, 20],
    [15, 7, 10, 10],
  ]);
});

test("with another anchor, that point is the centre of the drawing", () => {
  const drawing = drawingOf(marker({ anchor: { x: 0.5, y: 0.9 } }));
  // The anchor is 0.9 × 50 = 45 from the top and 5 from the bottom. Twice the longer distance is
  // 90, and the added 40 are empty space below the face.
  expect(drawing).toMatchObject({ width: 40, height: 90, anchor: "center", face: [0, 0, 40, 50] });
});

test("a sign doesn't turn with its marker", () => {
  // One marker becomes two features, so that each can have its own rotation.
  const { features } = overlay.markers([marker({ rotation: 90, sign: picture(9, 9).source })]);
  expect(features.map(({ properties }) => properties?.rotation)).toEqual([0, 90]);
});
