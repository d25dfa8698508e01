/*
 * Builds the weather icons as SVG texts of 96 by 96 when the module loads, and offers the sun,
 * moon and cloud for other drawings too. A row of the two tables goes to `draw`, which stacks
 * light, clouds, what falls, lightning and fog from back to front; `forecast` holds the results by
 * code. The shared shapes paint with `url(#sun)`, `url(#moon)` and, unless told otherwise,
 * `url(#cloud)`, so the drawing around them must define these ids, as `defs` does here.
 */
import { at, circle, colours, gradient, line, path, svg } from "./kit";

type Weather = {
  /** What shines behind the clouds. */
  light?: "sun" | "moon";
  /** Size of the cloud; 2: the sky is covered. */
  clouds?: number;
  /** How much falls: 1 to 3. */
  rain?: number;
  /**
   * On the same scale as rain. If both are given, the larger sets the number of places, and drops
   * and flakes take turns.
   */
  snow?: number;
  /**
   * Adds the flash and moves what falls to places that leave room for it.
   */
  storm?: boolean;
  fog?: boolean;
};

const defs = `<defs>${gradient("sun", ["#ffd574", "#ff9f45"])}${gradient("moon", ["#ffe9b8", "#e7b56a"], "across")}${gradient("cloud", ["#e6f1f8", "#a3c3d9"])}${gradient("behind", ["#a9c0d4", "#7d9ab5"])}</defs>`;

export const sun = (x: number, y: number, radius: number) => {
  const rays = Array.from({ length: 8 }, (_, index) => {
    const [sin, cos] = [Math.sin((index * Math.PI) / 4), Math.cos((index * Math.PI) / 4)];
    // The rays leave a gap around the disc. For `sun(48, 48, 22)` the first runs from x = 77.7 to
    // 85.0, well within the 96 of an icon.
    const [from, to] = [radius * 1.35, radius * 1.68];
    return `M${(x + from * cos).toFixed(1)} ${(y + from * sin).toFixed(1)}L${(x + to * cos).toFixed(1)} ${(y + to * sin).toFixed(1)}`;
  });
  return line(rays.join(""), "#ffae4d", radius * 0.24) + circle(x, y, radius, "url(#sun)");
};

/**
 * The path is drawn for a radius of 20 around the origin, hence the division: a radius of 30 gives
 * a scale of 1.5.
 */
export const moon = (x: number, y: number, radius: number) =>
  at(x, y, radius / 20, path("M6-19A20 20 0 1 0 19 8 16.500 16.500 0 0 1 6-19z", "url(#moon)"));

/** 64 units wide on the line y = 0. */
export const cloud = (x: number, y: number, scale: number, fill = "url(#cloud)") =>
  at(x, y, scale, path("M14 0a13 13 0 0 1-1-26A19 19 0 0 1 49-31 15.600 15.600 0 0 1 50 0z", fill));

const drop = (x: number, y: number) => line(`M${x} ${y}l-3.500 9`, "#3d9be0", 4);

const flake = (x: number, y: number) =>
  line(`M${x - 4} ${y + 5}h8M${x - 2} ${y + 1.5}l4 7M${x + 2} ${y + 1.5}l-4 7`, "#7fb8dd", 2.2);

const bolt = path(
  "M50 60L39 78h8l-4 14 15-19h-9l6-13z",
  colours.amber,
  `stroke="#f0973a" stroke-width="1.500" stroke-linejoin="round"`,
);

/** Where drops and flakes fall: from little to much, and with room for a flash of lightning. */
const places = {
  calm: [
    [40, 58],
    [32, 49, 66],
    [24, 40, 56, 72],
  ],
  storm: [
    [30, 68],
    [24, 36, 70],
    [18, 32, 68, 80],
  ],
};

/**
 * The amount less one picks the list. With neither rain nor snow the index is -1, which finds
 * nothing, and the result is an empty string.
 */
const falling = ({ rain = 0, snow = 0, storm }: Weather) =>
  places[storm ? "storm" : "calm"][Math.max(rain, snow) - 1]
    ?.map((x, index) => {
      const y = 70 + (index % 2) * 8;
      // Snow alone makes flakes everywhere; with rain as well, the odd places get them. Two of
      // each in calm weather gives a drop at 32, a flake at 49 and a drop at 66.
      const isSnow = snow && (!rain || index % 2 === 1);
      return isSnow ? flake(x, y) : drop(x, y);
    })
    .join("") ?? "";

function draw(sky: Weather) {
  const { light, clouds = 0, fog, storm } = sky;
  const body: string[] = [];
  if (light && !clouds) body.push(light === "sun" ? sun(48, 48, 22) : moon(48, 48, 30));
  // Beside a cloud the light is smaller and moves up to the right, where the cloud painted after
  // it leaves part of it in view.
  if (light && clouds) body.push(light === "sun" ? sun(62, 30, 15) : moon(64, 28, 18));
  if (clouds === 2) body.push(cloud(34, 50, 0.9, "url(#behind)"));
  // The size stops at 1, as 2 stands for the second cloud behind. Without a light the cloud is a
  // little larger: 64 * 1.15 fills 12 to 85.6.
  if (clouds) body.push(cloud(clouds < 1 ? 8 : 12, 64, Math.min(clouds, 1) * (light ? 1.05 : 1.15)));
  if (sky.rain || sky.snow) body.push(falling(sky));
  if (storm) body.push(bolt);
  if (fog) body.push(line("M20 74h50M30 84h48", "#8fb0c8", 5));
  return svg(96, 96, defs, ...body);
}

/** Weather in which the sun or the moon is seen, by the service's code. */
const changing: Record<string, Weather> = {
  "01": {},
  "02": { clouds: 0.75 },
  "03": { clouds: 1 },
  "04": { clouds: 2 },
  "05": { clouds: 1, rain: 2 },
  "06": { clouds: 1, rain: 2, storm: true },
  "07": { clouds: 1, rain: 2, snow: 2 },
  "08": { clouds: 1, snow: 2 },
  "20": { clouds: 1, rain: 2, snow: 2, storm: true },
  "21": { clouds: 1, snow: 2, storm: true },
  "24": { clouds: 1, rain: 1, storm: true },
  "25": { clouds: 1, rain: 3, storm: true },
  "26": { clouds: 1, rain: 1, snow: 1, storm: true },
  "27": { clouds: 1, rain: 3, snow: 3, storm: true },
  "28": { clouds: 1, snow: 1, storm: true },
  "29": { clouds: 1, snow: 3, storm: true },
  "40": { clouds: 1, rain: 1 },
  "41": { clouds: 1, rain: 3 },
  "42": { clouds: 1, rain: 1, snow: 1 },
  "43": { clouds: 1, rain: 3, snow: 3 },
  "44": { clouds: 1, snow: 1 },
  "45": { clouds: 1, snow: 3 },
};

/** Weather that looks the same by day and by night. */
const covered: Record<string, Weather> = {
  "09": { rain: 2 },
  "10": { rain: 3 },
  "11": { rain: 3, storm: true },
  "12": { rain: 2, snow: 2 },
  "13": { snow: 2 },
  "14": { snow: 2, storm: true },
  "15": { fog: true },
  "22": { rain: 2, storm: true },
  "23": { rain: 2, snow: 2, storm: true },
  "30": { rain: 3, storm: true },
  "31": { rain: 1, snow: 1, storm: true },
  "32": { rain: 3, snow: 3, storm: true },
  "33": { snow: 1, storm: true },
  "34": { snow: 3, storm: true },
  "46": { rain: 1 },
  "47": { rain: 1, snow: 1 },
  "48": { rain: 3, snow: 3 },
  "49": { snow: 1 },
  "50": { snow: 3 },
};

/**
 * `flatMap` takes away one level, so that the day and night pairs of a code stand in one list, as
 * `fromEntries` needs. Covered codes get no letter, and their two clouds come from here.
 */
export const forecast = Object.fromEntries([
  ...Object.entries(changing).flatMap(([code, sky]) => [
    [`${code}d`, draw({ light: "sun", ...sky })],
    [`${code}n`, draw({ light: "moon", ...sky })],
  ]),
  ...Object.entries(covered).map(([code, sky]) => [code, draw({ clouds: 2, ...sky })]),
]);
