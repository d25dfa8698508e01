/*
 * Paints the city under a given season, time and weather as an upright picture of 1024 by 2000. A
 * view is first turned into colours, by replacing parts of the day's or dusk's light, and then
 * into layers from the sky to the falling weather. Nothing is random: places come from an index,
 * so the same view gives the same text. The winter's pictures are all drawn as soon as this module
 * is loaded.
 */
import { city, day, dusk, type Light, tree } from "./city";
import { at, box, circle, gradient, line, path, svg } from "./kit";
import { cloud, moon, sun } from "./weather";

/**
 * Flags can be combined, and each adds its own layer. One that is left out counts as false.
 */
export type Landscape = {
  season: "spring" | "summer" | "autumn" | "winter";
  day: boolean;
  /** Clouds hide part of the sky, or all of it. */
  clouds?: boolean;
  /**
   * Hides sun, moon and stars and takes the grey sky, while plain clouds leave the sky open.
   */
  clouds2?: boolean;
  rain?: boolean;
  /**
   * More and thicker drops, 130 instead of 60. It wins when both flags for rain are set.
   */
  rain2?: boolean;
  snow?: boolean;
  snow2?: boolean;
  hail?: boolean;
  wind?: boolean;
  wind2?: boolean;
  storm?: boolean;
  mist?: boolean;
  /**
   * Doesn't cover the sky, so the stars stay behind it at night.
   */
  aurora?: boolean;
};

/**
 * Three colours for each time, because the city's trees ask for the indexes 0 to 2.
 */
const leaves = {
  spring: { day: ["#8fc98a", "#f2b8c6", "#6fb07a"], night: ["#3d6b6a", "#6f5a80", "#345c62"] },
  summer: { day: day.trees, night: dusk.trees },
  autumn: { day: ["#d98a3d", "#b5532f", "#e3b04b"], night: ["#6b4a58", "#58384f", "#7a5a5c"] },
  winter: { day: ["#e9f2f7", "#cfdfea", "#f7fbfd"], night: ["#8fa6c4", "#748bb0", "#a6b9d2"] },
};

/**
 * The farther strip of ground comes first, then the one in front of it.
 */
const grounds = {
  spring: { day: ["#a3cf86", "#7fb574"], night: ["#2f5a5c", "#264a54"] },
  summer: { day: ["#6fb07a", "#4f9d7c"], night: ["#28505a", "#204450"] },
  autumn: { day: ["#c9a55a", "#a8823f"], night: ["#4f4552", "#40384a"] },
  winter: { day: ["#f7fbfd", "#d9e6ef"], night: ["#8ba0c0", "#6c82a8"] },
};

const skies = {
  day: { open: ["#4aa9d0", "#a8dcec", "#eaf6f4"], covered: ["#7f9bb0", "#b3c6d2", "#dde6ea"] },
  night: { open: ["#081730", "#1f2f5e", "#5a4478"], covered: ["#10182c", "#2a3450", "#4a4f6c"] },
};

/** Spreads things evenly over an area, but not in rows. */
const scattered = (count: number, width: number, height: number) =>
  Array.from({ length: count }, (_, index) => ({
    x: Math.round(((index * 0.7548777 + 0.1) % 1) * width),
    y: Math.round(((index * 0.5698403 + 0.3) % 1) * height),
  }));

/**
 * Kept to the upper half of the picture. Every fourth star is larger and every third brighter:
 * star 0, at 102 and 300, is both.
 */
const stars = scattered(46, 1024, 1000)
  .map(({ x, y }, index) => circle(x, y, index % 4 ? 3 : 5, "#fff3e0", `opacity="${index % 3 ? 0.5 : 0.9}"`))
  .join("");

/**
 * The bands start and end outside the picture, far enough that their round ends, 45 units in
 * radius, can't be seen.
 */
const aurora = ["#7dffc8", "#6fd3ff", "#c49bff"]
  .map((colour, index) =>
    line(
      `M-60 ${420 + index * 120}C200 ${200 + index * 90} 420 ${640 + index * 70} 660 ${400 + index * 90}S980 ${300 + index * 110} 1100 ${420 + index * 60}`,
      colour,
      90,
      `opacity=".22"`,
    ),
  )
  .join("");

/** Below the words that the app writes on the sky: a line through them would strike them out. */
const gusts = (strong: boolean) =>
  line(
    scattered(strong ? 12 : 6, 900, 600)
      .map(({ x, y }) => `M${x - 120} ${y + 1060}h260c60 0 60-70 8-70-30 0-40 30-24 44`)
      .join(""),
    "#ffffff",
    strong ? 9 : 6,
    `opacity=".4"`,
  );

/**
 * A place depends on its index and not on the count, so light rain is the first 60 drops of heavy
 * rain. The area is a little wider than the picture, because the drops lean to the left.
 */
const falling = (count: number, one: (x: number, y: number) => string) =>
  scattered(count, 1060, 1960)
    .map(({ x, y }) => one(x, y))
    .join("");

/** Morvik under any sky, upright, to stand behind a page of text. */
export function landscape(view: Landscape) {
  const { season, rain, rain2, snow, snow2, hail, wind, wind2, storm, mist } = view;
  const time = view.day ? "day" : "night";
  // Decides the sky's colours, the extra clouds and whether sun, moon and stars are seen. Wind
  // alone isn't in the list: it only brings two clouds.
  const covered = !!(view.clouds2 || rain || rain2 || snow || snow2 || hail || storm || mist || wind2);
  const base = view.day ? day : dusk;
  const snowy = season === "winter";
  // In winter the roofs are white or pale even without snowfall, but the river changes only by
  // day. The copy leaves the shared day and dusk as they are.
  const light: Light = {
    ...base,
    trees: leaves[season][time],
    roofs: snowy ? (view.day ? ["#ffffff", "#eaf2f7"] : ["#a9bbd6", "#93a7c8"]) : base.roofs,
    river: snowy && view.day ? ["#b9dbe6", "#6fa6bd"] : base.river,
  };
  const haze = view.day ? "#e6edf2" : "#8494b5";
  const [near = "", front = ""] = grounds[season][time];
  const cover = view.day ? "#ffffff" : "#5a6488";
  // The sun or moon comes first, so that clouds drawn after it can pass in front.
  const above = [
    // Above the roofs, and below the words that the app writes on the sky.
    covered ? "" : view.day ? sun(760, 940, 110) : moon(760, 940, 110),
    view.aurora ? aurora : "",
    view.clouds || covered || wind ? cloud(90, 980, 5, cover) + cloud(690, 1120, 4, cover) : "",
    covered ? cloud(480, 620, 6.5, cover) + cloud(-160, 300, 7, cover) + cloud(760, 760, 5, cover) : "",
  ];
  // These lie over the city and the ground, with the mist last so that it veils the rest. A
  // flake's radius varies with its place: the first is at x = 106, so 5 + 106 % 6 = 9.
  const weather = [
    storm ? path("M560 700L430 960h100l-50 240 210-330H570l90-170z", "#ffd574", `opacity=".95"`) : "",
    rain || rain2
      ? line(
          falling(rain2 ? 130 : 60, (x, y) => `M${x} ${y}l-22 66`),
          view.day ? "#4a86b8" : "#9cc4e6",
          rain2 ? 7 : 5,
          `opacity=".6"`,
        )
      : "",
    snow || snow2
      ? falling(snow2 ? 190 : 90, (x, y) => circle(x, y, 5 + (x % 6), "#ffffff", `opacity=".9"`))
      : "",
    hail ? falling(70, (x, y) => circle(x, y, 9, "#dbeaf4", `stroke="#8aa6bd" stroke-width="3"`)) : "",
    wind || wind2 ? gusts(!!wind2) : "",
    mist ? box(0, 900, 1024, 1100, "url(#mist)") : "",
  ];
  // The city's river ends at 1480 + 178 = 1658. The plain box from 1650 overlaps it and carries
  // its last colour down to 1730, where the nearer ground's right edge begins; without it the sky
  // would show between them.
  return svg(
    1024,
    2000,
    `<defs>${gradient("sky", skies[time][covered ? "covered" : "open"])}${gradient("sun", ["#ffd574", "#ff9f45"])}${gradient("moon", ["#fff3d6", "#f0cf95"], "across")}<linearGradient id="mist" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${haze}" stop-opacity="0"/><stop offset=".45" stop-color="${haze}" stop-opacity=".8"/><stop offset="1" stop-color="${haze}" stop-opacity=".25"/></linearGradient></defs>`,
    box(0, 0, 1024, 2000, "url(#sky)"),
    view.day || covered ? "" : stars,
    `<g opacity="${covered ? 0.75 : 0.95}">${above.join("")}</g>`,
    at(0, 1480, 1, city(light)),
    box(0, 1650, 1024, 80, light.river[1] ?? ""),
    path("M0 1700c260-80 700-60 1024 30v270H0z", near),
    path("M0 1800c300-90 640-60 1024 20v180H0z", front),
    at(150, 1790, 2.2, tree(0, 110, light, 0)),
    at(900, 1800, 2.6, tree(0, 110, light, 1)),
    ...weather,
  );
}

const winter: Record<string, Omit<Landscape, "season" | "day">> = {
  clear: {},
  clouds: { clouds: true },
  overcast: { clouds2: true },
  snow: { snow: true },
  "heavy-snow": { snow2: true },
  mist: { mist: true },
  storm: { storm: true },
  "storm-snow": { storm: true, snow: true },
  sleet: { snow: true, rain: true },
  rain: { rain: true },
  gale: { wind2: true },
  "hail-snow": { hail: true, snow: true },
};

/**
 * Added to the winter's views for the night only, so there are 12 pictures by day and 15 by night.
 */
const nightly: typeof winter = {
  aurora: { aurora: true },
  "gale-snow": { wind2: true, snow: true },
  hail: { hail: true },
};

/**
 * The key becomes part of the picture's name, such as winter-night-aurora, so renaming a key
 * renames the picture.
 */
const named = (views: typeof winter, time: "day" | "night") =>
  Object.entries(views).map(([name, view]) => [
    `winter-${time}-${name}`,
    landscape({ season: "winter", day: time === "day", ...view }),
  ]);

/** The winter's landscapes are in the app; those of the other seasons come from the city's server. */
export const winterLandscapes = Object.fromEntries([
  ...named(winter, "day"),
  ...named({ ...winter, ...nightly }, "night"),
]);
