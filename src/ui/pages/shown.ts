import { createContext, useContext } from "react";

export const PageShown = createContext(true);

/**
 * False while something lies over the page, such as a section's grid, and on a page beside the one on show. Screens take
 * `useIsInSight`, except for what goes on behind a question of the phone itself, such as finding the user.
 */
export const usePageShown = () => useContext(PageShown);
