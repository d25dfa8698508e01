import { ActivityIndicator } from "react-native";
import { Common } from "@/common";
import { onHardwareBack } from "@/platform/back";
import { biometrics } from "@/platform/biometrics";
import { withCommonContext } from "@/services/context";
import { doNotLockNow } from "@/services/stay-unlocked";
import { AppButton } from "@/ui/app-button";
import { catchDoubleTap } from "@/ui/double-tap";
import { ScreenBase } from "@/ui/screen";
import { askForBiometrics } from "./biometric-prompt";
import { LockPage, WayPanel, waysOf } from "./lock-page";
import { ForgotPassword, PasswordReset, PasswordStep } from "./password";
import { askToSignOut } from "./sign-out";

/** What the lock's host is told; the lock itself never ends. */
interface BiometricsLockProps {
  lock: true;
  unlock: () => void;
  onToPin: () => void;
  onFail: () => void;
}

interface State {
  mode: "lock" | "lockSelect" | "lockWithPassword" | "forgot" | "resetPassword";
  /** What the phone offers for unlocking is known. */
  isReady: boolean;
  supportedTypes: readonly number[];
}

/** The lock that a finger or a face opens. */
class BiometricsCheck extends ScreenBase<Partial<BiometricsLockProps>, State> {
  static componentName = "BiometricsCheck";
  state: State = { mode: "lock", isReady: false, supportedTypes: [] };
  private asking = false;
  private stopListening = () => {};

  componentDidMount() {
    super.componentDidMount();
    this.prepare();
    // The question whether to log out is answered by its own buttons: no key press may make it go away.
    this.stopListening = onHardwareBack(() => {
      if (!Common.isNoNetworkAlert()) this.back();
      return true;
    });
    this.onSetMode();
  }

  componentWillUnmount() {
    this.stopListening();
    super.componentWillUnmount();
  }

  private async prepare() {
    if (!this.props.lock || !Common.bio) return;
    const mode = this.personChooses ? "lockSelect" : "lock";
    const supportedTypes = await biometrics.kinds().catch(() => []);
    this.setState({ mode, supportedTypes, isReady: true }, this.onSetMode);
    if (mode === "lock") this.tryAuthenticate();
  }

  private get personChooses() {
    return Number(Common.bioMode) === 1;
  }

  private setMode = (mode: State["mode"]) => this.setState({ mode }, this.onSetMode);

  private onSetMode = () => {
    catchDoubleTap();
    const { mode } = this.state;
    if (mode === "forgot" || mode === "resetPassword") return;
    Common.setScreenName(mode === "lockWithPassword" ? "BiometricsCheck - WithPassword" : "BiometricsCheck");
  };

  private tryAuthenticate = async () => {
    if (this.asking) return;
    this.asking = true;
    const confirmed = await askForBiometrics(this.t);
    this.asking = false;
    if (!confirmed) return this.props.onFail?.();
    doNotLockNow();
    this.props.unlock?.();
  };

  private back = () => {
    const { mode } = this.state;
    if (mode === "resetPassword") this.setMode("forgot");
    else if (mode === "forgot") this.setMode("lockWithPassword");
    else if (mode === "lockWithPassword") this.setMode("lock");
    else if (mode === "lock" && this.personChooses) this.setMode("lockSelect");
    else this.askForLogout();
  };

  askForLogout = () => askToSignOut(this.t, "BIOMETRICS_LOGOUT_QUESTION", this.componentName);

  private chooseBiometrics = () => {
    this.setMode("lock");
    this.tryAuthenticate();
  };

  render() {
    const { text } = this.t.in("auth");
    const { mode, isReady, supportedTypes } = this.state;
    const ways = waysOf(supportedTypes);
    const isSet = this.props.hasBiometricsSet;
    const usePassword = (
      <AppButton
        text={text("use_password")}
        mode="framed.small"
        onPress={() => this.setMode("lockWithPassword")}
      />
    );
    const logout = (label: string) => [{ text: label, mode: "framed" as const, onPress: this.askForLogout }];

    if (!isReady)
      return (
        <LockPage title={text("bio.title")} buttons={logout(text("bio.logout"))}>
          <ActivityIndicator size="large" color={this.themeStyles.shapes.activityColor} />
        </LockPage>
      );
    switch (mode) {
      case "forgot":
        return <ForgotPassword internal lock onReset={() => this.setMode("resetPassword")} />;
      case "resetPassword":
        return <PasswordReset internal lock />;
      case "lockWithPassword":
        return (
          <PasswordStep
            whenFocused={this.componentName}
            title={text("bio.title1")}
            backLabel={text("return", "common")}
            confirmLabel={text("confirm", "common")}
            onBack={this.back}
            onForgot={() => this.setMode("forgot")}
            onConfirmed={() => this.props.unlock?.()}
          />
        );
      case "lockSelect":
        return (
          <LockPage title={text("bio.title")} buttons={logout(text("bio.logout"))}>
            {isSet && supportedTypes.length > 0 && (
              <WayPanel title={text("bio.login_bio")} ways={ways} onPress={this.chooseBiometrics} />
            )}
            {isSet && (
              <WayPanel
                title={text("bio.login_pin")}
                ways={["account/pin"]}
                onPress={() => this.props.onToPin?.()}
              />
            )}
            {usePassword}
          </LockPage>
        );
      default:
        return (
          <LockPage title={text("bio.title1")} buttons={logout(text("logout", "common"))}>
            {isSet && ways.length > 0 && (
              <WayPanel title={text("bio.login_bio1")} ways={ways} onPress={this.tryAuthenticate} />
            )}
            {isSet && usePassword}
          </LockPage>
        );
    }
  }
}

export default withCommonContext(BiometricsCheck);
