import type variables from "./variables.json";

/** What the app was given when it was built. A build packs the variables of that file, and no others. */
export type Environment = Readonly<Partial<Record<keyof typeof variables, string>>>;
