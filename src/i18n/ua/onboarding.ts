import type { onboarding as polish } from "../pl/onboarding";
import type { SameShape } from "../shape";

export const onboarding: SameShape<typeof polish> = {};
