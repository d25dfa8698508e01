import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { biometrics } from "@/platform/biometrics";
import { withCommonContext } from "@/services/context";
import { doNotLockNow } from "@/services/stay-unlocked";
import { AppButton } from "@/ui/app-button";
import { catchDoubleTap } from "@/ui/double-tap";
import { ScreenBase, type ScreenProps } from "@/ui/screen";
import { Text } from "@/ui/text";
import { ThemedSwitch } from "@/ui/themed-switch";
import { confirmWithBiometrics, setBiometricUnlock } from "./biometric-prompt";
import { LockPage, WayPanel, waysOf } from "./lock-page";
import { PasswordStep } from "./password";

interface State {
  /** A prompt is up, the settings show, or the password is asked for in place of the finger. */
  mode: "read" | false | "deleteWithPassword";
  supportedTypes: readonly number[];
}

/** Switches unlocking with a finger or a face on or off: opening the screen and passing the check is the whole change. */
class BiometricsSetup extends ScreenBase<object, State> {
  static componentName = "BiometricsSetup";
  state: State = { mode: "read", supportedTypes: [] };
  private asking = false;

  componentDidMount() {
    super.componentDidMount();
    this.start();
  }

  componentDidUpdate(_before: ScreenProps, { mode }: State) {
    if (mode !== this.state.mode) catchDoubleTap();
  }

  private async start() {
    this.setState({ supportedTypes: await biometrics.kinds().catch(() => []) });
    this.tryAuthenticate();
  }

  private tryAuthenticate = async () => {
    if (this.asking) return;
    this.asking = true;
    this.setState({ mode: "read" });
    const confirmed = await confirmWithBiometrics(this.t);
    // The person may have given it up on the screen, under the prompt.
    if (!this.asking) return;
    if (confirmed) this.change(!Common.bio);
    else this.cancelAuthentication();
  };

  private async change(useBiometricsProtection: boolean) {
    await setBiometricUnlock(useBiometricsProtection);
    this.leave();
  }

  private cancelAuthentication = () => {
    this.asking = false;
    doNotLockNow();
    // A phone that knows no finger refuses at once: the settings say so.
    if (Common.bio || !this.props.hasBiometricsSet) this.setState({ mode: false });
    else this.leave();
  };

  private back = () => {
    if (this.state.mode === "deleteWithPassword") return this.setState({ mode: false });
    this.asking = false;
    this.leave();
  };
  backPress = this.back;

  render() {
    const { text } = this.t.in("auth");
    const { fontColors } = this.themeStyles;
    const { mode, supportedTypes } = this.state;
    const isOn = Boolean(Common.bio);
    const title = text("bio.config_bio");
    const isSet = this.props.hasBiometricsSet;
    const ways = waysOf(supportedTypes);

    if (mode === "deleteWithPassword")
      return (
        <PasswordStep
          whenFocused={this.componentName}
          title={title}
          backLabel={text("cancel", "common")}
          confirmLabel={text("confirm", "common")}
          onBack={this.back}
          onForgot={() => this.props.navigation?.navigate("ForgotPassword")}
          onConfirmed={() => this.change(false)}
        />
      );
    if (mode === "read")
      return (
        <LockPage
          title={title}
          hint={isSet ? `${text("bio.perform")}:` : undefined}
          buttons={[{ text: text("cancel", "common"), mode: "framed", onPress: this.cancelAuthentication }]}
        >
          {isSet && ways.length > 0 && <WayPanel title={text("with_bio")} ways={ways} />}
        </LockPage>
      );
    return (
      <LockPage
        title={title}
        buttons={[{ text: text("back", "common"), mode: "framed", onPress: this.back }]}
      >
        {isSet ? (
          <View style={styles.row}>
            <Text style={[styles.label, { color: fontColors.light }]}>{text("bio.enable_bio")}</Text>
            <ThemedSwitch value={isOn} onValueChange={this.tryAuthenticate} label={text("bio.enable_bio")} />
          </View>
        ) : (
          <Text style={[styles.label, { color: fontColors.red }]}>{text("bio.no_bio")}</Text>
        )}
        {isSet && isOn && (
          <AppButton
            text={text("bio.disable_with_pass")}
            mode="framed.small"
            onPress={() => this.setState({ mode: "deleteWithPassword" })}
          />
        )}
      </LockPage>
    );
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 16, marginBottom: 16 },
  label: { flex: 1, fontFamily: "overpassregular", fontSize: 17, lineHeight: 23 },
});

export default withCommonContext(BiometricsSetup);
