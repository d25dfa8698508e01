import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { AppButton } from "../button/app-button";
import { LayoutStyles } from "../styles";
import { Text } from "../text";

interface Props {
  /** Says what is missing. */
  text: string;
  onRetry: () => void;
}

/** Stands in place of something that couldn't be loaded, and offers to try again. */
export function NothingCame({ text, onRetry }: Props) {
  const { t } = useLang("common");
  return (
    <View style={[styles.place, LayoutStyles.get().fieldsContainer]}>
      <Text role="alert" colour="light" style={styles.text}>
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
