/*
 * Draws the people of the slides and the round portraits. A person is put together from layers
 * around a vertical axis at 60, in a square of 120 units that at() moves and scales; the hair
 * comes in two parts, so that the head can go between them. The round frame then clips whatever
 * reaches past its disc, which lets bodies run out at the bottom.
 */
import { at, box, circle, colours, gradient, line, path, svg } from "./kit";

type Person = { skin: string; hair: string; clothes: string; cut: keyof typeof cuts };

/** Hair behind and in front of a head, in a square of 120 units. */
const cuts = {
  // Each cut returns the part behind first and the part in front second; the empty string stands
  // for nothing behind.
  short: (hair: string) => [
    "",
    path("M39 47C36 26 48 18 61 18c15 0 23 11 20 29-3-7-6-11-10-12-9 3-22 2-27-1-2 4-4 7-5 13z", hair),
  ],
  long: (hair: string) => [
    path("M36 50c-3-22 10-33 24-33s27 11 24 33c-1 10 1 20 4 27-9 7-47 7-56 0 3-7 5-17 4-27z", hair),
    path("M40 46c0-17 9-26 21-26s20 9 19 26c-4-5-8-11-10-16-7 7-20 10-30 16z", hair),
  ],
  // The knot spans 5 to 25 and is drawn behind, so the front hair, which starts at 19, hides its
  // lower edge.
  bun: (hair: string) => [
    circle(60, 15, 10, hair),
    path("M39 48C36 28 46 19 60 19s24 9 21 29c-3-8-9-15-21-15S42 40 39 48z", hair),
  ],
  curls: (hair: string) => [
    "",
    [
      [43, 36, 9],
      [50, 26, 10],
      [62, 22, 11],
      [73, 28, 9],
      [78, 38, 8],
    ]
      .map(([x = 0, y = 0, radius = 0]) => circle(x, y, radius, hair))
      .join(""),
  ],
  // The plaits mirror each other, 27 units to either side of the axis. Being behind, their inner
  // edges vanish under face and shoulders.
  plaits: (hair: string) => [
    `<g fill="${hair}"><ellipse cx="33" cy="58" rx="8" ry="15" transform="rotate(18 33 58)"/><ellipse cx="87" cy="58" rx="8" ry="15" transform="rotate(-18 87 58)"/></g>`,
    path("M39 47C37 27 47 18 60 18s23 9 21 29c-4-6-12-13-20-18-5 7-15 13-22 18z", hair),
  ],
};

/**
 * The body reaches down to 204, well below the square, so the caller has to cover or clip its end.
 */
export const person = (x: number, y: number, scale: number, { skin, hair, clothes, cut }: Person) => {
  const [behind = "", before = ""] = cuts[cut](hair);
  return at(
    x,
    y,
    scale,
    behind,
    path("M16 124c0-28 16-44 44-44s44 16 44 44v80H16z", clothes),
    box(52, 60, 16, 24, skin, 8),
    path("M46 81c3 9 25 9 28 0l-6-2c-3 4-13 4-16 0z", "#ffffff", `opacity=".35"`),
    `<ellipse cx="60" cy="47" rx="20" ry="23" fill="${skin}"/>`,
    circle(52.5, 48, 2, colours.ink),
    circle(67.5, 48, 2, colours.ink),
    line("M54 57c3 3.500 9 3.500 12 0", colours.ink, 2),
    before,
  );
};

/**
 * With satisfies, each entry is checked as a Person while the five names stay known, and
 * portrait() takes its argument type from them.
 */
export const people = {
  woman: { skin: "#f6cfae", hair: "#7a4632", clothes: colours.plum, cut: "long" },
  man: { skin: "#e3ae85", hair: "#33293a", clothes: colours.river, cut: "short" },
  girl: { skin: "#f9d8bb", hair: "#c98a3d", clothes: colours.leaf, cut: "plaits" },
  boy: { skin: "#b97d55", hair: "#2b2230", clothes: "#d9723f", cut: "curls" },
  grandmother: { skin: "#f3cbb0", hair: "#c9ced8", clothes: "#6f6fae", cut: "bun" },
} satisfies Record<string, Person>;

const ground = (stops: string[]) =>
  `<defs>${gradient("ground", stops, "down")}<clipPath id="disc"><circle cx="120" cy="120" r="120"/></clipPath></defs>`;

/** People in a round frame of 240 units, those behind first. */
const frame = (stops: string[], ...body: string[]) =>
  svg(
    240,
    240,
    ground(stops),
    `<g clip-path="url(#disc)">${box(0, 0, 240, 240, "url(#ground)")}${body.join("")}</g>`,
  );

/**
 * Scaled by 1.7 and moved by 18, the axis at 60 lands on 120, the middle of the disc.
 */
export const portrait = (who: keyof typeof people, ...stops: string[]) =>
  frame(stops, person(18, 42, 1.7, people[who]));

/**
 * The children come after the parents and so stand in front of them.
 */
export const family = frame(
  ["#fde6c8", colours.amber],
  person(6, 46, 1.15, people.woman),
  person(96, 38, 1.2, people.man),
  person(16, 128, 0.9, people.girl),
  person(112, 126, 0.92, people.boy),
);

/** The placeholder for a missing photo. */
export const placeholder = (clothes: string, ...stops: string[]) =>
  frame(stops, circle(120, 96, 42, colours.cream), path("M34 240c0-52 34-82 86-82s86 30 86 82z", clothes));
