import { useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { AppButton } from "../button/app-button";
import { useScreen } from "../screen/use-screen";
import { LayoutStyles } from "../styles";
import { Text } from "../text";

interface Props {
  /** Says what is missing. */
  text: string;
  onRetry: () => void;
  /** For what the screen can't do without: a message says it too, and closing that leaves the screen, or calls this. */
  leadsOut?: boolean | (() => void);
}

/** Stands in place of something that couldn't be loaded, and offers to try again. */
export function NothingCame({ text, onRetry, leadsOut }: Props) {
  const { t } = useLang("common");
  const { setAlert, leave } = useScreen();
  const leadOut = useEffectEvent(() => {
    let isMissing = true;
    const goOut = typeof leadsOut === "function" ? leadsOut : leave;
    if (leadsOut) setAlert({ alert: text, onAlertClose: () => isMissing && goOut() });
    return () => {
      isMissing = false;
    };
  });
  useEffect(() => leadOut(), []);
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
