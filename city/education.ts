import { Hono } from "hono";
import type { LectionBadge } from "@/services/education";

/** A subject's label, colour, the colour at 20 %, and two icons. */
const subject = (label: string, [red, green, blue]: [number, number, number], icon: string): LectionBadge => [
  label,
  `rgb(${red}, ${green}, ${blue})`,
  `rgba(${red}, ${green}, ${blue}, .2)`,
  `${icon}.svg`,
  `${icon}.png`,
];

/** How the school register's subjects look in the app. */
export function education() {
  const api = new Hono();
  const filter = {
    Matematyka: subject("Mat", [66, 133, 244], "maths"),
    "Język polski": subject("Pol", [219, 68, 55], "polish"),
    "Język angielski": subject("Ang", [15, 157, 88], "english"),
  };
  api.get("/education/filter", (c) => c.json({ filter }));
  return api;
}
