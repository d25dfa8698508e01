import { expect, test, vi } from "vitest";
import { MapCamera } from "./camera";

const at = (latitude: number) => ({ latitude, longitude: 18, latitudeDelta: 1, longitudeDelta: 1 });

test.each([
  [{}, 55],
  [{ staysWhereLeft: true }, 56],
])("the next map begins where a button sent this one, or where a finger left it", (options, latitude) => {
  const camera = new MapCamera(at(54), options);
  camera.moveTo(at(55));
  camera.map.onRegionChange(at(56));
  expect(camera.map.initialRegion).toEqual(at(latitude));
});

test("things are shown from equally close, and the buttons begin with what a new map really shows", () => {
  const camera = new MapCamera(at(54));
  const animateToRegion = vi.fn();
  camera.map.ref({ animateToRegion });
  camera.map.onRegionChangeComplete({ ...at(54), longitudeDelta: 0.5 });
  camera.zoom(0.5);
  expect(camera.hasMoved).toBe(false);
  for (const latitude of [54.1, 54.2]) camera.show({ latitude, longitude: 18 });
  const [wide, ...close] = animateToRegion.mock.calls.map(([{ longitudeDelta }]) => longitudeDelta);
  expect(camera.hasMoved).toBe(true);
  expect(wide).toBe(0.25);
  expect(new Set(close).size).toBe(1);
});

test("a new map that forgets where it was sent is sent there again", () => {
  const camera = new MapCamera(at(54));
  const animateToRegion = vi.fn();
  camera.map.ref({ animateToRegion });
  camera.moveTo(at(55));
  for (const latitude of [54, 54.5, 55]) camera.map.onRegionChange(at(latitude));
  expect(animateToRegion.mock.calls.map(([{ latitude }]) => latitude)).toEqual([55, 55]);
  expect(camera.map.initialRegion).toEqual(at(55));
});
