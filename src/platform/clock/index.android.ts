import { requireNativeModule } from "expo";

const clock = requireNativeModule<{ sinceBoot: () => number }>("Clock");

export const sinceBoot = () => clock.sinceBoot();
