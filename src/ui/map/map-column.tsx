import { Children, Fragment, type ReactElement, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";

interface Props {
  /** How far below the upper edge of the map it begins. */
  top?: number;
  /** How far above the lower edge it ends. With both, the buttons move closer together where there is little room. */
  bottom?: number;
  children: ReactNode;
}

/** The buttons at the right edge of a map, one below the other. */
export const MapColumn = ({ top, bottom, children }: Props) => (
  <View style={[styles.column, { top, bottom }]}>
    {(Children.toArray(children) as ReactElement[]).map((button, i) => (
      <Fragment key={button.key}>
        {i > 0 && <View style={styles.gap} />}
        {button}
      </Fragment>
    ))}
  </View>
);

/** The buttons after it stand at the lower end of the column. */
export const Below = () => <View style={styles.below} />;

const styles = StyleSheet.create({
  column: { position: "absolute", right: 20, pointerEvents: "box-none" },
  below: { flex: 1, pointerEvents: "none" },
  gap: { height: 15, minHeight: 3, flexShrink: 1, pointerEvents: "none" },
});
