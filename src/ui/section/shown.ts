import { createContext, useContext } from "react";

export const PageShown = createContext(true);

/** False while a section's grid lies over the page. */
export const usePageShown = () => useContext(PageShown);
