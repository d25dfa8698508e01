import { partsOf } from "@/ui/screen/parts-of";

/** Loads with the first of these screens. Only the locks are part of every start. */
export const part = partsOf(() => import("./screens"));
