/** Not needed in a browser. */
export { Fragment as GestureRoot } from "react";
