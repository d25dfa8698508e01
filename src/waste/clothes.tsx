import type { PictureName } from "@assets/pictures";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Common, settings } from "@/common";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { useCurrentTheme, useLang } from "@/services/context";
import { openLink } from "@/services/links";
import { filled, from } from "@/services/replies";
import { AppButton } from "@/ui/button/app-button";
import { Icon } from "@/ui/icon";
import { QrCode } from "@/ui/qr-code";
import { useBack, useScreen } from "@/ui/screen/use-screen";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";

const campaign = `${settings.web}/tekstylia`;

/** Gives the code that opens a container for used clothes. */
export function WastesClothes() {
  const { t } = useLang("wastes");
  const { setAlert } = useScreen();
  const [isFetching, setFetching] = useState(false);
  const [code, setCode] = useState<string>();

  const fetchCode = async () => {
    setFetching(true);
    const { data, problem } = await ask(
      t,
      api.wastes.getClothesQr(),
      ["WASTES_CLOTHES_QR_NETWORK_FAILED_ERROR", "WASTES_CLOTHES_QR_NETWORK_UNKNOWN_ERROR"],
      from({ tag: filled }, ({ tag }) => tag),
    );
    setFetching(false);
    if (problem) setAlert({ alert: problem.alert });
    else setCode(data);
  };
  if (code) return <Code code={code} onClose={() => setCode(undefined)} />;
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={[styles.content, LayoutStyles.get().fieldsContainer]}>
        {([1, 2, 3, 4, 5, 6, 7] as const).map((line) => (
          <Text key={line} kind="body">
            {t.text(`clothes.info${line}`)}
          </Text>
        ))}
        <View style={styles.reasons}>
          <Reason icon="waste/clothes" of={3} />
          <Reason icon="common/house" of={1} />
          <Reason icon="common/heart" of={2} />
        </View>
        <Text kind="body">{t.text("clothes.info8")}</Text>
        <Text kind="body">
          {t.text("clothes.info9")}
          <Text colour="blueLight" role="link" onPress={() => openLink(campaign)}>
            {campaign.replace(/^\w+:\/\//, "")}
          </Text>
        </Text>
        <Text kind="body">{t.text("clothes.info10")}</Text>
      </ScrollView>
      <View style={LayoutStyles.get().fieldsContainer}>
        <AppButton text={t.text("clothes.button").toUpperCase()} loading={isFetching} onPress={fetchCode} />
      </View>
    </View>
  );
}

function Reason({ icon, of }: { icon: PictureName; of: 1 | 2 | 3 }) {
  const { t } = useLang("wastes");
  const { iconsSafeBlue } = useCurrentTheme().themeStyles.buttonColors;
  const side = 0.15 * Common.scaleWidth;
  return (
    <View style={styles.reason}>
      <Icon picture={icon} style={{ width: side, height: side }} tintColor={iconsSafeBlue} />
      <Text kind="strong" style={styles.centred}>
        {t.text(`clothes.title${of}`)}
      </Text>
      <Text kind="small" style={styles.centred}>
        {t.text(`clothes.text${of}`)}
      </Text>
    </View>
  );
}

/** Each code opens the container once, so it is forgotten when this page closes. */
function Code({ code, onClose }: { code: string; onClose: () => void }) {
  const { t } = useLang("wastes");
  useBack(onClose);
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={[styles.content, styles.code]}>
        <Text kind="heading" style={styles.centred}>
          {t.text("clothes.qr_title")}
        </Text>
        <Text kind="body" style={styles.centred}>
          {t.text("clothes.qr_text")}
        </Text>
        <QrCode text={code} size={0.8 * (Common.scaleWidth - 40)} />
      </ScrollView>
      <View style={LayoutStyles.get().fieldsContainer}>
        <AppButton text={t.text("back", "common").toUpperCase()} onPress={onClose} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 12, paddingVertical: 20 },
  code: { alignItems: "center", gap: 20, paddingHorizontal: 20 },
  reasons: { flexDirection: "row", gap: 8, marginVertical: 10 },
  reason: { flex: 1, alignItems: "center", gap: 6 },
  centred: { textAlign: "center" },
});
