import { createContext, useContext } from "react";

export const PageShown = createContext(true);

/** False while something lies over the page, such as a section's grid, and on a page beside the one on show. */
export const usePageShown = () => useContext(PageShown);
