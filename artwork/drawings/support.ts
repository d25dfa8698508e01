import { box, circle, gradient, sign, svg } from "./kit";

/** Behind the name of a kind of support: pale, so that the name can be read, with its sign at the right. */
export const supportBanner = (name: string, ...stops: [light: string, strong: string]) =>
  svg(
    854,
    184,
    `<defs>${gradient("ground", stops, "across")}</defs>`,
    box(0, 0, 854, 184, "url(#ground)", 26),
    circle(742, 92, 130, "#ffffff", `opacity=".25"`),
    sign(name, 682, 32, 120, "#05132a", "duotone"),
  );
