import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { QrCode } from "@/ui/qr-code";
import { ListTitle } from "./person-row";

/** Shows the code of a login instead of using it, for testing the exchange by hand. */
export function CodeForDevelopers({ code }: { code?: string }) {
  if (!code) return <ListTitle text={"Debug mode:\nLog in to get OAuth step 2 code wrapped in Base64"} />;
  return (
    <>
      <ListTitle text="OAuth step 2 code wrapped in Base64" />
      <View style={styles.code}>
        <QrCode text={code} size={0.8 * (Common.scaleWidth - 40)} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ code: { alignItems: "center", paddingVertical: 16 } });
