import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { FormScroll } from "@/ui/form/form-scroll";
import { ThanksPicture } from "@/ui/picture/thanks-picture";
import { useBeginAnew } from "@/ui/screen/beginning";
import { useBack } from "@/ui/screen/use-screen";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";

interface Props {
  text: string;
  onOk: () => void;
  /** Defaults to `onOk`. */
  onBack?: () => void;
  children?: ReactNode;
}

/** The last page of a form: the city has what was sent. */
export function Thanks({ text, onOk, onBack = onOk, children }: Props) {
  const { t } = useLang("cards");
  useBack(onBack);
  useBeginAnew();
  return (
    <FormScroll pageStyle={[styles.page, LayoutStyles.get().fieldsContainer]}>
      <Text kind="title" style={styles.centred}>
        {t.text("thankyou")}
      </Text>
      <Text kind="body" aria-live="polite" style={styles.centred}>
        {text}
      </Text>
      <ThanksPicture />
      {children}
      <View style={styles.foot}>
        <AppButton text="OK" onPress={onOk} />
      </View>
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, paddingTop: 30, paddingBottom: 8 },
  centred: { textAlign: "center" },
  foot: { flexGrow: 1, justifyContent: "flex-end" },
});
