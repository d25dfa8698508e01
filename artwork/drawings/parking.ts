import { box, circle, colours, label, line, path, sign, svg } from "./kit";

const looks = { free: "#238a45", taken: "#d8372a", chosen: "#2567c4" };

/** Spaces for disabled drivers: a plate on a pole, which says how many of them are free. */
const place = (look: keyof typeof looks, free: number) =>
  svg(
    50,
    56,
    path("M25 54l-7-10h14z", looks[look], `stroke="#fff" stroke-width="2" stroke-linejoin="round"`),
    box(3, 3, 44, 42, colours.white, 11),
    box(5, 5, 40, 38, looks[look], 9),
    sign("wheelchair", 8, 14, 18, colours.white, "bold"),
    label(free, 34, 24, [22, 15], colours.white),
  );

/** By the number of free spaces; ten stands for more too. */
export const places = (look: keyof typeof looks, least: number, most: number) =>
  Object.fromEntries(
    Array.from({ length: most - least + 1 }, (_, i) => [`${look}-${least + i}`, place(look, least + i)]),
  );

export const arrow = svg(
  45,
  45,
  circle(22.5, 22.5, 20, looks.chosen, `stroke="#fff" stroke-width="2"`),
  sign("navigation-arrow", 10.5, 10.5, 24, colours.white, "fill"),
);

/** A single space. A cross marks it as taken also for people who can't tell red from green. */
export const space = (look: keyof typeof looks) =>
  svg(
    26,
    26,
    circle(13, 13, 11, looks[look], `stroke="#fff" stroke-width="2"`),
    look === "taken" ? line("M9 9l8 8M17 9l-8 8", colours.white, 3) : "",
  );
