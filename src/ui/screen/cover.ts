import { createContext, useContext } from "react";

/** Whether the side menu lies over the screen. Then nothing beneath it may be reached with a screen reader. */
export interface Cover {
  isCovered: boolean;
  setCovered: (covered: boolean) => void;
}

export const CoverContext = createContext<Cover>({ isCovered: false, setCovered: () => {} });

export const useCover = () => useContext(CoverContext);

/** Properties of a view that the menu hides. */
export const hiddenIf = (covered: boolean) =>
  ({ "aria-hidden": covered, importantForAccessibility: covered ? "no-hide-descendants" : "auto" }) as const;
