import { LinearGradient } from "expo-linear-gradient";
import { useEffect, useState, useSyncExternalStore } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Common, isLoggedIn } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { CloseButton } from "@/ui/button/round-button";
import { screen } from "@/ui/screen";
import { PageTitle } from "@/ui/screen/page-title";
import { useScreen } from "@/ui/screen/use-screen";
import { LayoutStyles, sharedStyles } from "@/ui/styles";
import { Choices } from "./choices";
import { Colours } from "./colours";
import { Notifications } from "./notifications";
import { Reading } from "./reading";
import { Security } from "./security";
import { SettingsSkeleton } from "./skeleton";

/** Each choice is stored at once, so there is nothing to confirm. */
export default screen("Settings", () => {
  const { theme, themeStyles, setTheme } = useCurrentTheme();
  const { t } = useLang("settings");
  const [choices] = useState(() => new Choices());
  const settings = useSyncExternalStore(choices.subscribe, () => choices.settings);
  useEffect(() => choices.load(), [choices]);
  const followSun = () => {
    const isWanted = !settings?.daylightAuto;
    const { weatherTools } = Common;
    choices.followSun(isWanted, () => {
      if (isWanted && weatherTools.loaded) weatherTools.trySetThemeAuto?.(theme, setTheme);
    });
  };
  const restoreDefaults = () => {
    setTheme("night");
    choices.restoreDefaults();
  };
  return (
    <LinearGradient colors={themeStyles.bgGradientColors} style={sharedStyles.container}>
      {settings ? (
        <ScrollView contentContainerStyle={[styles.page, LayoutStyles.get().fieldsContainer]}>
          <Top />
          <Colours followsSun={settings.daylightAuto} onFollowSun={followSun} />
          {isLoggedIn() && <Security bioMode={settings.bioMode} onBioMode={choices.setBioMode} />}
          <Notifications
            settings={settings}
            onSwitch={choices.switchChannel}
            onChange={choices.changeNotifications}
          />
          <Reading onImageQuality={choices.setImageQuality} onFontSize={choices.setFontSize} />
          <AppButton mode="framed" style={styles.reset} text={t.text("default")} onPress={restoreDefaults} />
        </ScrollView>
      ) : (
        <SettingsSkeleton />
      )}
    </LinearGradient>
  );
});

function Top() {
  const { t } = useLang("settings");
  const { leave } = useScreen();
  return (
    <View style={styles.top}>
      <PageTitle style={styles.title}>{t.text("title")}</PageTitle>
      <CloseButton onPress={leave} style={styles.close} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 15, paddingBottom: 30 },
  top: { minHeight: 44, alignItems: "center", justifyContent: "center" },
  title: { fontFamily: "overpassbold", fontSize: 20, lineHeight: 26 },
  close: { top: 2, right: 0 },
  reset: { marginTop: 30 },
});
