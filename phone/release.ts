import { Common } from "@/common";

export { AppRoot } from "../src/app/root";

/** A release has numbers in place of its modules' names: `Phone` still asks for this one by its name. */
Object.assign(globalThis, { __r: () => ({ Common }) });
