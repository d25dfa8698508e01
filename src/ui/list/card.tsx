import { StyleSheet, View, type ViewProps } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { Pressable } from "../button/pressable";

interface Props extends ViewProps {
  onPress?: () => void;
}

/** A ground for what belongs together, such as an entry of a list. With `onPress` it can be pressed. */
export function Card({ style, ...props }: Props) {
  const { card } = useCurrentTheme().themeStyles.shapes;
  const Box = props.onPress ? Pressable : View;
  return <Box style={[styles.card, { backgroundColor: card }, style]} {...props} />;
}

const styles = StyleSheet.create({ card: { borderRadius: 10 } });
