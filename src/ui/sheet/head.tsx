import { createContext, type ReactNode, useContext } from "react";
import { View } from "react-native";

/** Tells the sheet how high its head is. */
export const HeadContext = createContext((_: number) => {});

/** What has to be seen before a sheet is pulled up: it never rests lower, unless it can be pushed away. */
export function SheetHead({ children }: { children: ReactNode }) {
  const tell = useContext(HeadContext);
  return <View onLayout={({ nativeEvent }) => tell(nativeEvent.layout.height)}>{children}</View>;
}
