import type variables from "./variables.json";

/** The variables that were set when the app was built: only those named in that file. */
export type Environment = Readonly<Partial<Record<keyof typeof variables, string>>>;
