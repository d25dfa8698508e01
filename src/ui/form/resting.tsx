import { type ComponentPropsWithRef, createContext, useContext } from "react";
import { StyleSheet, View } from "react-native";

/** Whether fields can be read, but not changed. Unlike in `Resting`, buttons around them still work. */
export const RestContext = createContext(false);

/** While a form is in doubt, its `send`: then the button that leads to the next step asks what became of it. */
export const DoubtContext = createContext<((act: () => unknown) => unknown) | undefined>(undefined);

interface Props extends ComponentPropsWithRef<typeof View> {
  /** Whether this part has been sent to the city, which hasn't answered yet. */
  when?: boolean;
}

/**
 * Part of a page that can be read, but not changed, while it is being sent. `collapsable` keeps its fields in Android's
 * window: see `outOfReach()`.
 */
export function Resting({ when, style, ...view }: Props) {
  const isResting = useIsResting() || Boolean(when);
  return (
    <RestContext value={isResting}>
      <View {...view} collapsable={false} style={[style, when && styles.resting]} />
    </RestContext>
  );
}

export const useIsResting = () => useContext(RestContext);

const styles = StyleSheet.create({ resting: { pointerEvents: "none" } });
