import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { AppButton } from "../button/app-button";
import { LayoutStyles } from "../styles";
import { Text } from "../text";

interface Props {
  /** Says what is missing. */
  text: string;
  onRetry: () => void;
}

/** Stands where something is missing. */
export function NothingCame({ text, onRetry }: Props) {
  const { fontColors } = useCurrentTheme().themeStyles;
  const { t } = useLang("common");
  return (
    <View style={[styles.place, LayoutStyles.get().fieldsContainer]}>
      <Text role="alert" style={[styles.text, { color: fontColors.light }]}>
        {text}
      </Text>
      <AppButton text={t.text("try_again")} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: "center", gap: 20, paddingVertical: 30, paddingHorizontal: 12 },
  text: { fontSize: 20, lineHeight: 28, textAlign: "center" },
});
