import { type ComponentProps, Suspense } from "react";
import { loadable } from "../loadable";
import type { SheetScroll as Scroll } from "./scroll";
import type { Sheet as RealSheet } from "./sheet";

export { byDirection, byQuarter, type Release } from "./settling";
export type { SheetHandle } from "./sheet";

/** What follows a finger is a large library, so it comes with the first sheet. */
const load = () => import("./parts");

/** What scrolls up and down in a sheet. It is there as soon as the sheet is. */
export const SheetScroll = loadable<ComponentProps<typeof Scroll>>(async () => ({
  default: (await load()).SheetScroll,
}));

const LoadedSheet = loadable<ComponentProps<typeof RealSheet>>(async () => {
  await SheetScroll.preload();
  return { default: (await load()).Sheet };
});

/** Lies over the lower part of a screen, and is pulled up. */
export const Sheet = (props: ComponentProps<typeof RealSheet>) => (
  <Suspense>
    <LoadedSheet {...props} />
  </Suspense>
);
