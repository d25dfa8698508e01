import { type ComponentProps, Suspense } from "react";
import { loadable, partsOf } from "../screen/loadable";

export { SheetHead } from "./head";
export { byDirection, byQuarter } from "./settling";
export type { SheetHandle } from "./sheet";

/** What follows a finger is a large library, so it comes with the first sheet. */
const load = () => import("./parts");

/** What scrolls up and down in a sheet. It is there as soon as the sheet is. */
export const SheetScroll = partsOf(load)("SheetScroll");

const LoadedSheet = loadable(async () => {
  await SheetScroll.preload();
  return { default: (await load()).Sheet };
});

/** Lies over the lower part of a screen, and is pulled up. */
export const Sheet = (props: ComponentProps<typeof LoadedSheet>) => (
  <Suspense>
    <LoadedSheet {...props} />
  </Suspense>
);
