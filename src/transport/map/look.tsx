import { createContext, type ReactNode, useContext, useState } from "react";
import type { Tracking } from "@/services/location";

interface Look {
  isNight: boolean;
  /** Whether the map shows the own position, and follows it. */
  tracking: Tracking;
}

const start: Look = { isNight: true, tracking: "off" };

const LookContext = createContext({ ...start, change: (_: Partial<Look>) => {} });

/** The look of the section's maps. It stays the same from page to page. */
export const useMapLook = () => useContext(LookContext);

export function SharedLook({ children }: { children: ReactNode }) {
  const [look, setLook] = useState(start);
  const change = (changed: Partial<Look>) => setLook((before) => ({ ...before, ...changed }));
  return <LookContext value={{ ...look, change }}>{children}</LookContext>;
}
