import { useCallback, useState } from "react";
import type { RequestOptions } from "@/services/http";
import { useSignal } from "../screen/use-screen";

/**
 * Looks up one thing at a time, such as the place of a typed address: what the user does next cancels it.
 *
 *     const { seeking, seek, cancel } = useLookup<"text" | "own">(); // `seeking` is one of them, or undefined
 *     const found = await seek("text", (options) => findPlaces(typed, options)); // undefined: cancelled
 */
export function useLookup<What extends string>() {
  const newSignal = useSignal();
  const [seeking, setSeeking] = useState<What>();
  const cancel = useCallback(() => {
    newSignal();
    setSeeking(undefined);
  }, [newSignal]);
  const seek = async <Found>(what: What, find: (options: RequestOptions) => Promise<Found>) => {
    const signal = newSignal();
    setSeeking(what);
    const found = await find({ signal });
    if (signal.aborted) return;
    setSeeking(undefined);
    return found;
  };
  return { seeking, seek, cancel };
}
