import { ScrollView, StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { ThanksPicture } from "@/ui/picture/thanks-picture";
import { useBack } from "@/ui/screen/use-screen";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";

interface Props {
  onBack: () => void;
  onEnd: () => void;
}

export function Thanks({ onBack, onEnd }: Props) {
  const { t } = useLang("trees");
  useBack(onBack);
  return (
    <ScrollView contentContainerStyle={[styles.page, LayoutStyles.get().fieldsContainer]}>
      <Text kind="title" style={styles.text}>
        {t.text("sent")}
      </Text>
      <Text kind="body" style={styles.text}>
        {t.text("sent_text")}
      </Text>
      <ThanksPicture />
      <AppButton text={t.text("return", "common").toUpperCase()} onPress={onEnd} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, paddingVertical: 30 },
  text: { textAlign: "center" },
});
