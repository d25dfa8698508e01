import { type ComponentProps, Suspense } from "react";
import { partsOf } from "../screen/parts-of";

export { SheetHead } from "./head";
export { byDirection, byQuarter } from "./settling";
export type { SheetHandle } from "./sheet";

/** The library that follows a finger is large, so it loads with the first sheet. */
const load = () => import("./parts");

/** For what scrolls in a sheet: see `./scroll`. It is loaded as soon as the sheet is. */
export const SheetScroll = partsOf(load)("SheetScroll");

const LoadedSheet = partsOf(async () => {
  await SheetScroll.preload();
  return load();
})("Sheet");

/**
 * A panel over the lower part of a map or a picture, which is pulled up. What has to show before that is in a `SheetHead`,
 * and what scrolls is in a `SheetScroll`.
 *
 *     <Sheet label="Bicycle" lowest={0} start={60} settle={byDirection}>
 *       <SheetHead>…</SheetHead>
 *       <SheetScroll>…</SheetScroll>
 *     </Sheet>
 */
export const Sheet = (props: ComponentProps<typeof LoadedSheet>) => (
  <Suspense>
    <LoadedSheet {...props} />
  </Suspense>
);
