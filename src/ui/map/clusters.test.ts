import { describe, expect, test } from "vitest";
import type { Region } from "@/platform/map";
import { besideEachOther } from "./apart";
import { cluster } from "./clusters";
import { kilometresBetween } from "./haversine";
import { framed, regionAt, scaled } from "./regions";

const centre = { latitude: 54.6, longitude: 17 };
const near = (metres: number, kind = "bus") => ({
  latitude: centre.latitude + metres / 111_320,
  longitude: centre.longitude,
  kind,
});
const grouping = { locate: (item: ReturnType<typeof near>) => item, maxZoom: 15 };
const count = (region: Region, clusters: ReturnType<typeof cluster<ReturnType<typeof near>>>) => {
  const { alone, groups } = clusters.within(region);
  return [alone.length, ...groups.map((group) => group.count)];
};

describe("things on a map", () => {
  const three = [near(0), near(30), near(3000)];

  test("are one marker while they are close, and come apart as the person zooms in", () => {
    const clusters = cluster(three, grouping);
    expect(count(regionAt(centre, 9), clusters)).toEqual([0, 3]);
    expect(count(regionAt(centre, 13), clusters)).toEqual([1, 2]);
    expect(count(regionAt(centre, 16), clusters)).toEqual([2]);
  });

  test("lead to one of them from a group's marker", () => {
    const [group] = cluster(three, grouping).within(regionAt(centre, 10)).groups;
    expect(three).toContainEqual(expect.objectContaining({ latitude: group?.member.latitude }));
  });

  test("stay apart when their layers differ", () => {
    const items = [near(0), near(1), near(2, "tram")];
    const clusters = cluster(items, { ...grouping, layerOf: ({ kind }) => kind });
    const { alone, groups } = clusters.within(regionAt(centre, 12));
    expect(alone.map(({ kind }) => kind)).toEqual(["tram"]);
    expect(groups).toMatchObject([{ count: 2, layer: "bus" }]);
  });

  test("move aside as groups of other layers, but not when they stand alone", () => {
    const items = ["bus", "tram", "bike", "car"].flatMap((kind) => [near(0, kind), near(1, kind)]);
    const taxi = near(2, "taxi");
    const clusters = cluster([...items, taxi], { ...grouping, layerOf: ({ kind }) => kind, apart: 64 });
    const { alone, groups } = clusters.within(regionAt(centre, 12));
    expect(alone).toEqual([taxi]);
    const places = [taxi, ...groups.map(({ coordinate }) => coordinate)];
    const gaps = places.flatMap((one, i) =>
      places.slice(i + 1).map((other) => kilometresBetween(one, other)),
    );
    expect(gaps).toHaveLength(10);
    // An eighth of what the map shows is 0.7 km wide.
    expect(Math.min(...gaps)).toBeGreaterThan(0.7);
    expect(Math.max(...gaps)).toBeLessThan(3);
  });

  test("all stand alone without grouping, and those out of sight are left out", () => {
    const clusters = cluster([...three, near(50_000)], { ...grouping, maxZoom: -1 });
    expect(count(regionAt(centre, 10), clusters)).toEqual([3]);
  });
});

test("markers in one place lie beside each other, however close the map is", () => {
  const [lamp, other] = [{ coordinate: centre }, { coordinate: near(1) }];
  const region = regionAt(centre, 19);
  const [alone, ...pair] = besideEachOther([other, lamp, { ...lamp }], region);
  expect(alone).toBe(other);
  const [left = 0, right = 0] = pair.map(({ coordinate }) => coordinate.longitude).sort((a, b) => a - b);
  expect((right - left) / region.longitudeDelta).toBeCloseTo(1 / 9);
  expect((left + right) / 2).toBeCloseTo(centre.longitude);
  // Many don't make a row across the map.
  const north = besideEachOther(Array(12).fill(lamp), region).map(({ coordinate }) => coordinate.latitude);
  expect((Math.max(...north) - Math.min(...north)) / region.latitudeDelta).toBeGreaterThan(0.2);
});

test("a region zooms around its middle, or closes up on a point", () => {
  const region = regionAt(centre, 12);
  expect(scaled(region, 0.5)).toEqual(regionAt(centre, 13));
  expect(scaled(region, 0.25, near(100))).toMatchObject({
    latitude: near(100).latitude,
    longitudeDelta: 360 / 2 ** 14,
  });
});

test("a region is laid into the part of the map that nothing covers", () => {
  const wanted = { ...centre, latitudeDelta: 0.02, longitudeDelta: 0.01 };
  const covered = { top: 50, right: 100, bottom: 200, left: 20 };
  const size = { width: 360, height: 600 };
  const shown = framed(wanted, covered, size);
  const from = (north: number, east: number) => ({
    top: (0.5 - (wanted.latitude + north - shown.latitude) / shown.latitudeDelta) * size.height,
    left: (0.5 + (wanted.longitude + east - shown.longitude) / shown.longitudeDelta) * size.width,
  });
  const [corner, opposite] = [from(0.01, -0.005), from(-0.01, 0.005)];
  expect(corner.top).toBeCloseTo(covered.top);
  expect(opposite.top).toBeCloseTo(size.height - covered.bottom);
  expect(corner.left).toBeGreaterThan(covered.left);
  expect(opposite.left).toBeLessThan(size.width - covered.right);
});
