/*
 * Draws the city from parts that stand on the line y = 0 and reach up into negative y, as SVG
 * counts downwards. A light carries the colours, and each part picks its own from it by a fixed
 * index, so the same light gives the same text each time. The result is a bare group of shapes
 * without an svg element: callers place it with a transform inside a picture of their own.
 */
import { at, box, circle, gradient, line, path } from "./kit";

/** The light in which the city is drawn. */
export type Light = {
  far: string;
  /**
   * A house takes its wall and its roof from these lists by its number, so the order decides which
   * house gets which colour.
   */
  walls: string[];
  roofs: string[];
  windows: string;
  tower: string;
  trees: string[];
  /**
   * The tower's door and the hands of its clock have this colour too.
   */
  bridge: string;
  /**
   * From the surface down. The landscapes go on below the city with the second colour, so it has
   * to be the one at the gradient's end.
   */
  river: string[];
};

export const day: Light = {
  far: "#b5d6e0",
  walls: ["#fff3e0", "#f6d3ae", "#e9b7a4", "#d9e8ea"],
  roofs: ["#c8674f", "#a8504a", "#2b7a99"],
  windows: "#5a86a0",
  tower: "#f8e3c6",
  trees: ["#4f9d7c", "#2f7264", "#7fbf95"],
  bridge: "#283c5d",
  river: ["#69bdd3", "#2b7a99"],
};

export const dusk: Light = {
  far: "#54527f",
  walls: ["#5c4a78", "#75527e", "#46527f", "#8a5a7c"],
  roofs: ["#2f2f58", "#3a2f55", "#24406a"],
  windows: "#ffd58a",
  tower: "#a0688a",
  trees: ["#2b5a66", "#234a5c", "#3a6d70"],
  bridge: "#1d2b4d",
  river: ["#4a7fa6", "#1c3a63"],
};

/**
 * Starts again at the beginning when the index is past the end: house 7 gets wall 7 % 4 = 3 and
 * roof 7 % 3 = 1. Lists may therefore be shorter than the highest index, as the winter's two roofs
 * are. An empty list gives an empty colour.
 */
const pick = (list: string[], index: number) => list[index % list.length] ?? "";

/** A town house on the line y = 0: width, height to the eaves, and the shape of its roof. */
function house(
  x: number,
  width: number,
  height: number,
  roof: "gable" | "steep" | "flat",
  light: Light,
  index: number,
) {
  const top = -height;
  const tip = roof === "gable" ? width * 0.45 : width * 0.75;
  const cover = pick(light.roofs, index);
  // A row takes 34 units and at least 20 stay free at the foot. A height of 118 gives floor(98 /
  // 34) = 2 rows.
  const rows = Math.floor((height - 20) / 34);
  const columns = Math.max(2, Math.floor(width / 26));
  const gap = width / columns;
  const windows: string[] = [];
  // Each window is centred in its column, hence the half column and the 6, half its width. The
  // remainder dims some of them in a fixed pattern: in house 0 with two rows and two columns, the
  // first gives 0 and the last 3 + 5 = 8, so these two are dim.
  for (let row = 0; row < rows; row++)
    for (let column = 0; column < columns; column++)
      windows.push(
        box(x + gap * (column + 0.5) - 6, top + 16 + row * 34, 12, 18, light.windows, 3).replace(
          "/>",
          ` opacity="${(row * 3 + column * 5 + index) % 4 === 0 ? 0.35 : 0.9}"/>`,
        ),
      );
  // The roof comes first and reaches a little below the top of the wall, which then covers its
  // edge, so no gap shows between them.
  return [
    roof === "flat"
      ? box(x - 4, top - 10, width + 8, 12, cover, 3)
      : path(
          `M${x - 5} ${top + 1}L${x + width / 2} ${top - tip}L${x + width + 5} ${top + 1}z`,
          cover,
          `stroke="${cover}" stroke-width="4" stroke-linejoin="round"`,
        ),
    box(x, top, width, height, pick(light.walls, index)),
    ...windows,
  ].join("");
}

/** The lookout tower above the river: the city's sign, in the logo too. Its foot is at 0, its tip at -330. */
export const tower = (light: Light) =>
  [
    line("M0-330V-286", "#8a8fb0", 4),
    path("M3-328l30 9-30 10z", "#c2497a"),
    path(
      "M-26-238L0-300l26 62z",
      pick(light.roofs, 0),
      `stroke="${pick(light.roofs, 0)}" stroke-width="5" stroke-linejoin="round"`,
    ),
    path("M-24-238h48v34h-48z", light.tower),
    box(-17, -230, 8, 20, light.windows, 4),
    box(-4, -230, 8, 20, light.windows, 4),
    box(9, -230, 8, 20, light.windows, 4),
    box(-36, -206, 72, 12, pick(light.roofs, 2), 5),
    path("M-22-194h44L30 0h-60z", light.tower),
    path("M6-194h16L30 0H8z", "#000000", `opacity=".07"`),
    circle(0, -160, 13, "#ffffff"),
    line("M0-168v8l6 4", light.bridge, 3),
    box(-5, -112, 10, 22, light.windows, 5),
    box(-5, -66, 10, 22, light.windows, 5),
    path("M-9 0v-20a9 9 0 0 1 18 0V0z", light.bridge),
  ].join("");

/**
 * The size isn't the full height: the crown's middle is at 0.95 of it and reaches 0.58 further, so
 * a tree of size 110 is about 168 high. The crown overlaps the trunk's upper end.
 */
export const tree = (x: number, size: number, light: Light, index = 0) => {
  const leaves = pick(light.trees, index);
  return [
    box(x - 3, -size * 0.5, 6, size * 0.5, "#7a5a48", 2),
    `<ellipse cx="${x}" cy="${-size * 0.95}" rx="${size * 0.42}" ry="${size * 0.58}" fill="${leaves}"/>`,
    path(
      `M${x} ${-size * 0.35}v${-size * 0.6}`,
      "none",
      `stroke="#ffffff" stroke-opacity=".18" stroke-width="3" stroke-linecap="round"`,
    ),
  ].join("");
};

/** A tied arch over 420 units; its deck is the line y = 0. */
const bridge = (light: Light) => {
  const hangers = [0.12, 0.24, 0.36, 0.5, 0.64, 0.76, 0.88].map((part) => {
    // A parabola that is 96 high at the middle, where the arch is too: its curve peaks at three
    // quarters of its control points' 128.
    const height = 4 * 96 * part * (1 - part);
    return `M${part * 420} ${-height}V0`;
  });
  return [
    line(hangers.join(""), light.bridge, 3, `opacity=".7"`),
    line("M0 0C90-128 330-128 420 0", light.bridge, 11),
    box(-30, -3, 480, 13, light.bridge, 4),
    path("M-4 8h26l-5 62H1zM398 8h26l-5 62h-16z", light.bridge),
  ].join("");
};

/** The whole city, 1024 units wide, on the bank line y = 0, with the river 168 units below it. */
export function city(light: Light, id = "river") {
  const far =
    "M0 0v-120h46v-34h60v52h40v-86h52v60h48v-30h70v58h44v-92h38v-40h34v40h34v70h60v-40h56v-44h64v60h50v-90h48v112h58v-46h66v60h64v-38h92V0z";
  // Painted from back to front: the strip of the bank hides the feet of houses and trees, and the
  // bridge comes after the water it crosses. The tower's place and scale are repeated in
  // dashboard.ts, which removes this very text from its mirrored city; a change here alone would
  // leave a second tower there. Two cities of different light in one picture need different ids,
  // or both would refer to the same gradient name.
  return [
    path(far, light.far, `opacity=".55"`),
    house(24, 74, 118, "gable", light, 0),
    house(98, 62, 152, "steep", light, 1),
    house(160, 84, 104, "gable", light, 2),
    house(244, 58, 136, "steep", light, 3),
    house(302, 70, 92, "flat", light, 4),
    at(424, 0, 1, tower(light)),
    house(470, 64, 112, "steep", light, 5),
    house(534, 78, 142, "gable", light, 6),
    house(612, 60, 96, "flat", light, 7),
    tree(6, 78, light, 1),
    tree(384, 66, light, 0),
    tree(690, 84, light, 1),
    tree(736, 110, light, 0),
    tree(788, 92, light, 2),
    tree(836, 122, light, 1),
    tree(890, 96, light, 0),
    tree(938, 116, light, 2),
    tree(992, 100, light, 1),
    `<defs>${gradient(id, light.river)}</defs>`,
    path("M0-4h1024v14H0z", pick(light.trees, 1)),
    box(0, 8, 1024, 170, `url(#${id})`),
    line(
      "M60 52h120M220 84h170M430 46h90M700 98h190M860 56h110M90 124h80M520 134h130",
      "#ffffff",
      5,
      `opacity=".28"`,
    ),
    at(628, 4, 1, bridge(light)),
  ].join("");
}
