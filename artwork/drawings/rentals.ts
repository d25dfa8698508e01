/*
 * Draws vehicles for hire: pins and discs with an operator's or a station's sign, and side views
 * of cars, scooters, mopeds and bikes. The functions are independent of each other and return a
 * finished SVG for the colours they are given. The larger side views share a canvas of 240 by 140
 * with one shadow on the ground, and most wheels come from one helper.
 */
import { at, box, circle, colours, gradient, label, line, path, sign, svg } from "./kit";

/** A vehicle's operator on a map. The chosen one is turned inside out. */
export const operatorPin = (icon: string, colour: string, isChosen = false) => {
  // Chosen swaps the two colours, so that the icon takes the operator's colour on white.
  const [ground, ink] = isChosen ? [colours.white, colour] : [colour, colours.white];
  // The tip keeps the operator's colour in both states. It comes before the circle, which covers
  // its upper end. When chosen, the ring is the operator's colour and twice as thick, since a
  // white one would vanish against the white ground.
  return svg(
    50,
    50,
    path("M25 48.500L18 40h14z", isChosen ? colour : ground, `stroke="#fff" stroke-width="2" stroke-linejoin="round"`),
    circle(25, 23, 20, ground, `stroke="${isChosen ? colour : colours.white}" stroke-width="${isChosen ? 4 : 2}"`),
    sign(icon, 12, 10, 26, ink, "fill"),
  );
};

/** A station of bikes, with as many as stand there; square, unlike what stands alone. */
export const stationPin = (count: string | number, isChosen = false) => {
  // The same swap as in operatorPin, with one fixed red for all stations.
  const [ground, ink] = isChosen ? [colours.white, "#c8102e"] : ["#c8102e", colours.white];
  return svg(
    50,
    50,
    path("M25 48.500L18 40h14z", "#c8102e", `stroke="#fff" stroke-width="2" stroke-linejoin="round"`),
    `<rect x="5" y="4" width="40" height="37" rx="9" fill="${ground}" stroke="${isChosen ? "#c8102e" : "#fff"}" stroke-width="${isChosen ? 4 : 2}"/>`,
    sign("bicycle", 15, 6, 20, ink, "fill"),
    label(count, 25, 31.5, [16, 15, 14], ink),
  );
};

/** The operator of a vehicle on the way of a trip. */
export const operatorDisc = (icon: string, colour: string) =>
  svg(40, 40, circle(20, 20, 18.5, colour, `stroke="#fff" stroke-width="2"`), sign(icon, 8.5, 8.5, 23, colours.white, "fill"));

/**
 * Tyre, rim and hub are discs laid over each other in proportion to the radius: 17 gives 9.35 and
 * 2.72.
 */
const wheel = (x: number, y: number, radius: number) =>
  circle(x, y, radius, "#20283a") + circle(x, y, radius * 0.55, "#c9d3dd") + circle(x, y, radius * 0.16, "#6b7686");

/**
 * The side view of one shape, in the units of the car's canvas. Lamps and the door line are drawn
 * at fixed places for all shapes, so a new side must cover them.
 */
interface Body {
  /** The side of the car, and its windows. */
  side: string;
  /**
   * Path data, each painted as its own pane over the side.
   */
  windows: string[];
  /**
   * Centres along x only; car() puts both at a height of 103. The front one is larger, as the car
   * faces right.
   */
  wheels: [back: number, front: number];
}

/** Seen from the side, driving to the right, on a ground of 240 by 140. */
const bodies: Record<"small" | "estate" | "tall" | "van" | "truck", Body> = {
  small: {
    side: "M34 104c-4-2-6-8-6-17 0-12 5-20 13-24l20-24c4-5 10-7 17-7h48c9 0 15 3 21 9l25 24 26 7c9 3 14 8 14 17v11c0 3-2 4-5 4z",
    windows: ["M62 62l14-17c2-2 4-3 7-3h22v20z", "M113 42h14c5 0 9 2 12 5l16 15h-42z"],
    wheels: [72, 172],
  },
  estate: {
    side: "M22 102c-4-2-6-7-6-14 0-11 4-18 12-21l30-23c7-5 13-7 21-7h46c9 0 16 3 23 8l27 19 31 6c10 2 16 8 16 18v10c0 3-2 4-5 4z",
    windows: ["M56 64l19-14c3-2 6-3 10-3h21v17z", "M114 47h12c6 0 10 2 14 5l17 12h-43z"],
    wheels: [64, 176],
  },
  tall: {
    side: "M26 101c-4-1-6-6-6-13V66c0-6 3-9 8-10l16-20c4-5 9-7 16-7h66c8 0 14 3 20 8l22 21 30 6c10 3 14 9 14 18v15c0 3-2 4-5 4z",
    windows: ["M54 55l11-14c2-2 4-3 7-3h30v17z", "M110 38h17c5 0 8 2 12 5l14 12h-43z"],
    wheels: [66, 174],
  },
  van: {
    side: "M22 103c-3 0-5-3-5-7V36c0-8 5-13 13-13h98c10 0 17 4 22 12l17 26 34 8c10 3 15 9 15 18v12c0 3-2 4-5 4z",
    windows: ["M112 34h14c6 0 10 3 13 7l12 19h-39z"],
    wheels: [62, 174],
  },
  truck: {
    side: "M18 103c-3 0-5-3-5-7V22c0-8 5-12 12-12h122c9 0 16 4 20 12l13 32 24 8c9 3 14 9 14 18v19c0 3-2 4-5 4z",
    windows: ["M138 24h8c5 0 8 2 10 7l9 22h-27z"],
    wheels: [58, 178],
  },
};

/**
 * For the canvas of 240 by 140, where the wheels end at about 120. The kick scooter is drawn on a
 * smaller canvas and has its own.
 */
const shadow = `<ellipse cx="120" cy="122" rx="102" ry="6" fill="#0c203e" fill-opacity=".16"/>`;

/**
 * The paint runs from colour to dark, and dark also draws the door.
 */
export function car(shape: keyof typeof bodies, colour: string, dark: string) {
  const { side, windows, wheels } = bodies[shape];
  // The sides have no arches cut out: the wheels come last and simply cover the lower edge.
  return svg(
    240,
    140,
    `<defs>${gradient("paint", [colour, dark])}</defs>`,
    shadow,
    path(side, "url(#paint)"),
    ...windows.map((window) => path(window, "#d6eff4")),
    box(196, 78, 18, 7, colours.cream, 3.5),
    box(20, 80, 9, 8, "#d8453a", 3),
    line("M110 66v34M118 74h9", dark, 2, `stroke-opacity=".6"`),
    ...wheels.map((x) => wheel(x, 103, 17)),
  );
}

/**
 * The coloured deck and stem go over the dark frame, and the wheels over the ends of both.
 */
export const kickScooter = (colour: string) =>
  svg(
    200,
    120,
    `<ellipse cx="100" cy="110" rx="66" ry="5" fill="#0c203e" fill-opacity=".16"/>`,
    line("M48 92h72l22-66", "#2f3a4c", 7),
    line("M62 89h52", colour, 9),
    line("M142 26l-16-5M142 26l9 2", "#2f3a4c", 6),
    line("M139 40l8 52", colour, 7),
    wheel(48, 97, 12),
    wheel(150, 97, 12),
  );

export const moped = (colour: string) =>
  svg(
    240,
    140,
    shadow,
    path("M52 92c0-22 12-34 32-34h34l14 28h22l-12-46 12-4 22 58-10 12H74z", colour),
    path("M66 58c0-8 6-12 14-12h38c6 0 9 4 9 10z", "#2f3a4c"),
    line("M148 40l-14-6", "#2f3a4c", 6),
    circle(158, 50, 6, colours.cream),
    wheel(72, 104, 17),
    wheel(176, 104, 17),
  );

/**
 * The wheels are open rings rather than wheel(), so the frame can be seen running to their centres
 * at 68 and 174. For an electric bike, a battery with a bolt is laid over the frame last;
 * otherwise the empty string adds nothing.
 */
export const bike = (colour: string, isElectric: boolean) =>
  svg(
    240,
    140,
    shadow,
    ...[68, 174].map((x) => circle(x, 92, 28, "none", `stroke="#20283a" stroke-width="6"`)),
    line("M68 92l28-44h54M96 48l24 44 30-44M68 92h52M150 48l24 44M150 48l-6-20h14", colour, 7),
    line("M86 34h22M96 48l-5-14", "#20283a", 7),
    path("M150 34h26l-4 18h-18z", "#2f3a4c"),
    isElectric ? at(101, 52, 1, box(0, 0, 16, 32, "#20283a", 4), path("M9 5l-6 13h5l-2 9 7-13H8z", colours.amber)) : "",
  );

/**
 * White on a clear ground, so it needs a dark colour behind it. The bolt takes the upper right
 * corner, above the bicycle.
 */
export const electricBicycle = svg(
  256,
  256,
  sign("bicycle", 0, 32, 224, colours.white),
  sign("lightning", 150, 0, 106, colours.white, "fill"),
);
