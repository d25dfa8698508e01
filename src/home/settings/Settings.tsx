import { LinearGradient } from "expo-linear-gradient";
import { ScrollView, StyleSheet, View } from "react-native";
import { Common, settings as city, isLoggedIn } from "@/common";
import { secureStorage } from "@/platform/storage";
import { withCommonContext } from "@/services/context";
import { getFontSize, getImageQuality } from "@/services/display";
import { NotificationsTools } from "@/services/notifications";
import { AppButton } from "@/ui/app-button";
import { PageTitle } from "@/ui/page-title";
import { CloseButton } from "@/ui/round-button";
import { ScreenBase } from "@/ui/screen";
import { LayoutStyles, sharedStyles } from "@/ui/styles";
import { Colours } from "./colours";
import { Notifications } from "./notifications";
import { Reading } from "./reading";
import { Security } from "./security";
import { SettingsSkeleton } from "./skeleton";
import {
  type Channel,
  channels,
  defaults,
  loadSettings,
  type StoredSettings,
  storeSettings,
  understood,
} from "./stored";

interface State {
  /** None until they are loaded. */
  settings?: StoredSettings;
}

/** Every choice holds from the moment it is made; there is nothing to confirm. */
class Settings extends ScreenBase<object, State> {
  static componentName = "Settings";
  state: State = {};

  private readonly notificationsTools = new NotificationsTools();
  private hasChanged = false;

  backPress = this.leave;

  componentDidMount() {
    super.componentDidMount();
    this.presetSettings();
    this.tryLoadSettings();
    // The city's copy of this phone's choices wins, unless the person has made new ones before it comes.
    this.notificationsTools.tryReload(
      (applied) => applied && this.tryLoadSettings(),
      () => !this.hasChanged,
    );
  }

  private async presetSettings() {
    Common.imageQuality = await getImageQuality();
    Common.fontSize = await getFontSize();
  }

  private readonly tryLoadSettings = async () =>
    this.setState({ settings: await loadSettings(city.airStations) });

  /** Only what has been stored is sent: the record for the city is made from the storage. */
  private async saveSettingsParam(
    changes: Partial<StoredSettings>,
    whenStored?: () => void,
    texts: Parameters<typeof storeSettings>[0] = changes,
  ) {
    this.hasChanged = true;
    this.setState(({ settings }) => (settings ? { settings: { ...settings, ...changes } } : null));
    try {
      await storeSettings(texts);
    } catch {
      return;
    }
    whenStored?.();
  }

  private readonly changeNotifications = (changes: Partial<StoredSettings>) =>
    this.saveSettingsParam(changes, () => this.notificationsTools.trySubscriptionUpdate());

  private readonly switchChannel = (channel: Channel) => {
    const isOn = !this.state.settings?.[channel];
    this.saveSettingsParam({ [channel]: isOn }, () => {
      if (this.wantsNotifications) this.notificationsTools.trySubscribe();
      else this.notificationsTools.trySubscriptionUpdate(this.unsubscribe);
    });
  };

  private get wantsNotifications() {
    return channels.some((channel) => this.state.settings?.[channel]);
  }

  /** The person may have switched a channel on again while the city took the last one off. */
  private readonly unsubscribe = () => {
    if (!this.wantsNotifications) this.notificationsTools.tryUnsubscribe();
  };

  private readonly switchFollowSun = () => {
    const daylightAuto = !this.state.settings?.daylightAuto;
    this.saveSettingsParam({ daylightAuto }, () => {
      const { weatherTools } = Common;
      if (daylightAuto && weatherTools.loaded)
        weatherTools.trySetThemeAuto?.(this.theme, this.props.setTheme);
    });
  };

  private readonly setBioMode = (bioMode: number) => {
    Common.bioMode = bioMode;
    this.saveSettingsParam({ bioMode });
  };

  private readonly setImageQuality = (quality: number) => {
    Common.imageQuality = quality;
    secureStorage.set("SETTINGS.imageQuality", String(quality));
  };

  private readonly setFontSize = (size: number) => {
    Common.fontSize = size;
    secureStorage.set("SETTINGS.fontSize", String(size));
  };

  private readonly setDefaults = () => {
    this.setImageQuality(3);
    this.setFontSize(18);
    Common.bioMode = 0;
    this.props.setTheme("night");
    const update = () => this.notificationsTools.trySubscriptionUpdate();
    this.saveSettingsParam(understood(defaults, city.airStations), update, defaults);
  };

  render() {
    return (
      <LinearGradient colors={this.themeStyles.bgGradientColors} style={sharedStyles.container}>
        {this.state.settings ? this.renderPage(this.state.settings) : <SettingsSkeleton />}
      </LinearGradient>
    );
  }

  private renderPage(settings: StoredSettings) {
    const { setTheme, hasBiometrics, navigation } = this.props;
    return (
      <ScrollView contentContainerStyle={[styles.page, LayoutStyles.get().fieldsContainer]}>
        {this.renderTitle()}
        <Colours followsSun={settings.daylightAuto} onFollowSun={this.switchFollowSun} setTheme={setTheme} />
        {isLoggedIn() && (
          <Security
            {...{ hasBiometrics, navigation }}
            bioMode={settings.bioMode}
            onBioMode={this.setBioMode}
          />
        )}
        <Notifications
          settings={settings}
          onSwitch={this.switchChannel}
          onChange={this.changeNotifications}
        />
        <Reading onImageQuality={this.setImageQuality} onFontSize={this.setFontSize} />
        <AppButton
          mode="framed"
          style={styles.reset}
          text={this.t.text("default", "settings")}
          onPress={this.setDefaults}
        />
      </ScrollView>
    );
  }

  private renderTitle() {
    return (
      <View style={styles.top}>
        <PageTitle style={styles.title}>{this.t.text("title", "settings")}</PageTitle>
        <CloseButton onPress={this.leave} style={styles.close} />
      </View>
    );
  }
}

export default withCommonContext(Settings);

const styles = StyleSheet.create({
  page: { paddingTop: 15, paddingBottom: 30 },
  top: { minHeight: 44, alignItems: "center", justifyContent: "center" },
  title: { fontFamily: "overpassbold", fontSize: 20, lineHeight: 26 },
  close: { top: 2, right: 0 },
  reset: { marginTop: 30 },
});
