import { createContext, useContext } from "react";

/** Why a finger that moves sideways isn't meant for the pages. */
export type Hold = "panel" | "strip";

export const HoldContext = createContext<(why: Hold, isHeld: boolean) => void>(() => {});

/** Tells the weather screen what keeps its pages where they are. */
export const useHold = () => useContext(HoldContext);
