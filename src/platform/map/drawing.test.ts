import { expect, test } from "vitest";
import { drawingOf } from "./drawing";
import type { MapMarker } from "./types";

const picture = (width: number, height: number) => ({ source: { uri: `${width}.png`, width, height } });
const marker = (look: Partial<MapMarker>): MapMarker => ({
  id: "1",
  coordinate: { latitude: 54, longitude: 17 },
  pictures: [picture(40, 50)],
  ...look,
});

test("a marker stands on its foot, with the smaller pictures in its middle or where they are put", () => {
  const drawing = drawingOf(
    marker({ pictures: [picture(40, 50), picture(20, 20), { ...picture(10, 10), top: 7 }] }),
  );
  expect(drawing).toMatchObject({ width: 40, height: 50, anchor: "bottom" });
  expect(drawing.parts.map(({ box }) => box)).toEqual([
    [0, 0, 40, 50],
    [10, 15, 20, 20],
    [15, 7, 10, 10],
  ]);
});

test("any other point of the marker comes to the middle of the drawing", () => {
  const drawing = drawingOf(marker({ anchor: { x: 0.5, y: 0.9 } }));
  expect(drawing).toMatchObject({ width: 40, height: 90, anchor: "center", face: [0, 0, 40, 50] });
});

test("only a marker with something upright on it is drawn anew for every direction", () => {
  const turned = { rotation: 90, anchor: { x: 0.5, y: 0.5 } };
  expect(drawingOf(marker(turned))).toEqual(drawingOf(marker({ ...turned, rotation: 0 })));
  const upright = drawingOf(
    marker({ ...turned, pictures: [picture(30, 40), { ...picture(9, 9), upright: true }] }),
  );
  expect(upright).toMatchObject({ turned: 90, width: 50, height: 50, face: [10, 5, 30, 40] });
});
