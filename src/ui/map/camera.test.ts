import { expect, test } from "vitest";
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
