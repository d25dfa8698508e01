import { createContext, useContext } from "react";

/** What keeps the pages from moving under a sideways swipe. */
export type Hold = "panel" | "strip";

export const HoldContext = createContext<(why: Hold, isHeld: boolean) => void>(() => {});

/** Returns the function that tells the weather screen when its pages have to stay, and when no longer. */
export const useHold = () => useContext(HoldContext);
