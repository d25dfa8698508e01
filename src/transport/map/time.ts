import { DateTime } from "luxon";

/** When an answer came, as a clock shows it. */
export const timeOf = (milliseconds: number) => DateTime.fromMillis(milliseconds).toFormat("HH:mm:ss");
