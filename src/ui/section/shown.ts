import { createContext, useContext } from "react";

export const PageShown = createContext(true);

/** False while a section's grid lies over the page, and on a page beside the one on show. */
export const usePageShown = () => useContext(PageShown);
