import type { pictures } from "@assets/pictures";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { AppButton, type ButtonMode } from "../button/app-button";
import { IconButton } from "../button/icon-button";
import { Pressable } from "../button/pressable";
import { RoundButton } from "../button/round-button";
import { Icon } from "../icon";
import { Text } from "../text";
import { State } from "./state";

const modes: ButtonMode[] = [
  "blue",
  "green",
  "purple",
  "red",
  "blue.red",
  "gray",
  "disabled",
  "framed",
  "framed.small",
  "blue.little",
  "green.little",
  "red.little",
  "grayed.little",
  "framed.little",
  "framed.wide_little",
];

export function Buttons() {
  const { t } = useLang("common");
  const [taps, setTaps] = useState(0);
  const count = () => setTaps((number) => number + 1);
  return (
    <>
      <State name={`${taps} taps`}>
        {modes.map((mode) => (
          <AppButton key={mode} mode={mode} text={`${t.text("confirm")} · ${mode}`} onPress={count} />
        ))}
      </State>
      <State name="with icons">
        <AppButton text={t.text("send")} leftIcon={<Sign picture="common/mail" white />} onPress={count} />
        <AppButton
          mode="framed"
          spacedBetween
          text={t.text("edit")}
          leftIcon={<Sign picture="common/edit" />}
          icon={<Sign picture="common/arrow-right" />}
          onPress={count}
        />
      </State>
      <State name="highlighted, loading, disabled, long">
        <AppButton mode="framed" highlighted text={t.text("select")} onPress={count} />
        <AppButton loading text={t.text("send")} onPress={count} />
        <AppButton mode="disabled" disabled text={t.text("send")} onPress={count} />
        <AppButton text={t.text("APP_STARTUP_NETWORK_FAILED_ERROR", "alerts")} onPress={count} />
      </State>
      <State name="an icon, and while it is busy">
        <View style={styles.row}>
          <IconButton icon="common/share" label={t.text("acc_share")} onPress={count} />
          <IconButton icon="common/share" label={t.text("acc_share")} onPress={count} isBusy />
        </View>
      </State>
      <State name="anything else that can be pressed">
        <Pressable role="button" onPress={count}>
          <Text kind="entry">{t.text("select")}</Text>
        </Pressable>
      </State>
      <State name="on a picture">
        <RoundButton icon="common/share" label={t.text("acc_share")} onPress={count} />
      </State>
    </>
  );
}

function Sign({ picture, white }: { picture: keyof typeof pictures; white?: boolean }) {
  const { buttonColors } = useCurrentTheme().themeStyles;
  return <Icon picture={picture} style={styles.sign} tintColor={white ? "#ffffff" : buttonColors.icons} />;
}

const styles = StyleSheet.create({ sign: { width: 22, height: 22 }, row: { flexDirection: "row" } });
