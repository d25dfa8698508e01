import { createContext, type ReactNode, useContext } from "react";
import { View } from "react-native";

/** Tells the sheet how high its head is. */
export const HeadContext = createContext((_: number) => {});

/** The part of a sheet that shows even before it is pulled up: the sheet rests no lower, unless it can be pushed away. */
export function SheetHead({ children }: { children: ReactNode }) {
  const tell = useContext(HeadContext);
  return <View onLayout={({ nativeEvent }) => tell(nativeEvent.layout.height)}>{children}</View>;
}
