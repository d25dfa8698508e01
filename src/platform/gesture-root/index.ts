/** A browser's page needs none. */
export { Fragment as GestureRoot } from "react";
