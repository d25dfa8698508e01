import { createContext, useContext } from "react";

/** Whether the side menu lies over the screen. Then all beneath it is out of reach. */
export interface Cover {
  isCovered: boolean;
  setCovered: (covered: boolean) => void;
}

export const CoverContext = createContext<Cover>({ isCovered: false, setCovered: () => {} });

export const useCover = () => useContext(CoverContext);
