import { requireOptionalNativeModule } from "expo";
import { stepwise } from "./stepwise";

const clock = requireOptionalNativeModule<{ sinceBoot: () => number }>("Clock");

export const sinceBoot = clock ? () => clock.sinceBoot() : stepwise();
