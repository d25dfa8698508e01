import { partsOf } from "@/ui/screen/loadable";

/** The locks come with every start; what else signs in, or has to do with PIN and password, when the first of it is opened. */
export const part = partsOf(() => import("./screens"));
