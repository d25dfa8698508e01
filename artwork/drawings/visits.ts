import { box, gradient, sign, svg } from "./kit";

/** The background of the offer of a trusted profile. */
export const trustedProfile = svg(
  700,
  280,
  `<defs>${gradient("ground", ["#e6f5f7", "#a9d9e2"], "across")}</defs>`,
  box(0, 0, 700, 280, "url(#ground)"),
  `<g opacity=".2">`,
  sign("fingerprint", 430, -20, 320, "#05132a", "duotone"),
  "</g>",
);
