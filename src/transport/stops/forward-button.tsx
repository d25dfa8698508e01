import { StyleSheet } from "react-native";
import { AppButton } from "@/ui/button/app-button";
import { Icon } from "@/ui/icon";

export const ForwardButton = (props: { text: string; onPress: () => unknown }) => (
  <AppButton
    {...props}
    spacedBetween
    icon={<Icon picture="common/forward" style={styles.arrow} tintColor="#ffffff" />}
  />
);

const styles = StyleSheet.create({ arrow: { width: 20, height: 20 } });
