import { ActivityIndicator, StyleSheet } from "react-native";
import { Common } from "@/common";
import { leaveApp } from "@/platform/back";
import { biometrics } from "@/platform/biometrics";
import { withCommonContext } from "@/services/context";
import { getPinAttempts, PIN_LENGTH, setPin, setPinAttempts } from "@/services/session";
import { catchDoubleTap } from "@/ui/double-tap";
import { ScreenBase } from "@/ui/screen";
import { tellElsewhere } from "@/ui/screen/tell-elsewhere";
import { ArrowLink } from "../form-page";
import { confirmWithBiometrics, setBiometricUnlock } from "./biometric-prompt";
import { LockPage, WayPanel, waysOf } from "./lock-page";
import { PinPad } from "./PinPad";
import { ForgotPassword, PasswordReset, PasswordStep } from "./password";
import { AttemptsLeft, PinAdvice, PinCompletion } from "./pin-views";
import { askToSignOut } from "./sign-out";

/** The last dot is seen before the next view comes. */
const AFTER_SAVING = 256;

/** What the lock's host is told. Without a host the screen is a route, where the PIN is set and changed. */
interface PinLockProps {
  lock: true;
  unlock: () => void;
  onToBio: () => void;
}

type Mode =
  | "new_info"
  | "new"
  | "confirm"
  | "bio"
  | "message"
  | "update"
  | "updateWithPassword"
  | "lock"
  | "lockWithPassword"
  | "forgot"
  | "resetPassword";

type PadMode = "new" | "confirm" | "update" | "lock";
const padModes: readonly Mode[] = ["new", "confirm", "update", "lock"] satisfies PadMode[];

interface State {
  mode: Mode;
  code: string;
  shaking: boolean;
  saving: boolean;
  /** The lock's tries that are left; unknown until they are read. */
  attempts?: number;
  bioSupportedTypes: readonly number[];
}

class Pin extends ScreenBase<Partial<PinLockProps>, State> {
  static componentName = "Pin";

  state: State = {
    mode: this.props.lock ? (Common.pin ? "lock" : "lockWithPassword") : Common.pin ? "update" : "new_info",
    code: "",
    shaking: false,
    saving: false,
    bioSupportedTypes: [],
  };
  private code_to_confirm = "";
  private prevMode: Mode = "update";

  componentDidMount() {
    super.componentDidMount();
    this.onSetMode();
    if (this.props.lock) this.trySetAttempts();
    else this.tryGetBioSupportedTypes();
  }

  /** The city has been asked meanwhile, and holds no PIN any more. */
  componentDidUpdate() {
    if (this.state.mode === "lock" && !Common.pin) this.enterPassword();
  }

  private tryGetBioSupportedTypes = async () => {
    const bioSupportedTypes = await biometrics.kinds().catch(() => []);
    this.setState({ bioSupportedTypes });
  };

  private trySetAttempts = async () => this.setState({ attempts: await getPinAttempts() });

  private setMode(mode: Mode, code = this.state.code) {
    this.setState({ mode, code }, this.onSetMode);
  }

  private onSetMode = () => {
    const { mode } = this.state;
    // The keys stay where they are, and the next digit may come at once.
    if (!padModes.includes(mode)) catchDoubleTap();
    // The password's recovery reports its own screens.
    if (mode === "forgot" || mode === "resetPassword") return;
    Common.setScreenName(mode.endsWith("WithPassword") ? "Pin - WithPassword" : "Pin");
  };

  back = () => {
    const { mode, saving } = this.state;
    if (saving) this.leave();
    else if (mode === "confirm") this.startNew();
    else if (mode === "updateWithPassword") this.setMode("update");
    else if (mode === "forgot") this.setMode(this.prevMode);
    else if (mode === "resetPassword") this.setMode("forgot");
    else if (mode === "lockWithPassword" && Common.pin) this.setMode("lock");
    else if (this.props.lock) this.leaveLock();
    else if (mode.startsWith("new") && !Common.pin) this.askForLogout();
    else this.leave();
  };
  backPress = this.back;

  private leaveLock() {
    if (Common.bio && Number(Common.bioMode) === 1) this.props.onToBio?.();
    else leaveApp();
  }

  askForLogout = () => askToSignOut(this.t, "PIN_LOGOUT_QUESTION", this.componentName);

  checkCode = (code: string) => {
    const { mode, saving } = this.state;
    if (saving || (mode === "lock" && !this.state.attempts)) return;
    this.setState({ code });
    if (code.length < PIN_LENGTH) return;
    if (mode === "new") {
      this.code_to_confirm = code;
      this.setMode("confirm", "");
    } else if (mode === "confirm" && code === this.code_to_confirm) this.save(code);
    else if (mode === "update" && code === Common.pin) this.setMode("new_info", "");
    else if (mode === "lock" && code === Common.pin) this.props.unlock?.();
    else this.refuse();
  };

  /** A wrong code costs a try at once: closing the app while the cells shake doesn't save it. */
  private refuse() {
    if (this.state.mode === "lock") setPinAttempts(this.attemptsAfterRefusal());
    this.setState({ shaking: true });
  }

  private attemptsAfterRefusal = () => Math.max(0, (this.state.attempts ?? 0) - 1);

  private onShaken = () =>
    this.setState(({ mode, attempts }) => ({
      shaking: false,
      code: "",
      attempts: mode === "lock" ? this.attemptsAfterRefusal() : attempts,
    }));

  /** Whoever has gone elsewhere meanwhile hears there which PIN holds now. */
  private save(pin: string) {
    this.setState({ saving: true });
    const onSaved = () => {
      setPinAttempts("");
      tellElsewhere(this.props.navigation, this.t.text("pin.added", "auth"));
      setTimeout(() => {
        this.setState({ saving: false });
        this.setMode(this.canOfferBiometrics() ? "bio" : "message");
      }, AFTER_SAVING);
    };
    const onFailed = () => {
      // The cells are free for another attempt: full ones would take no digit.
      this.setState({ saving: false, shaking: true });
      Common.setAlert({ alert: this.t.text("PIN_SAVE_NETWORK_FAILED_ERROR", "alerts") });
    };
    setPin(pin, onSaved, onFailed);
  }

  private canOfferBiometrics() {
    const { hasBiometrics, hasBiometricsSet } = this.props;
    return (
      waysOf(this.state.bioSupportedTypes).length > 0 && !Common.bio && hasBiometrics && hasBiometricsSet
    );
  }

  private tryBioAuthenticate = async () => {
    if (!(await confirmWithBiometrics(this.t))) return;
    await setBiometricUnlock(true);
    this.showCompletion();
  };

  askForSkipBiometrics = () =>
    this.setAlert({
      question: this.t.text("PIN_MORE_OPTIONS_SKIP_WARN", "alerts"),
      alertTitle: this.t.text("PIN_MORE_OPTIONS_SKIP_WARN_TITLE", "alerts"),
      onAlertOK: this.showCompletion,
    });

  showCompletion = () => this.setMode("message");

  enterPassword = () => this.setMode(this.props.lock ? "lockWithPassword" : "updateWithPassword");

  private startNew = () => this.setMode("new", "");

  private forgotPassword = () => {
    this.prevMode = this.state.mode;
    this.setMode("forgot");
  };

  private onPasswordConfirmed = () => {
    if (this.props.unlock) this.props.unlock();
    else this.setMode("new", "");
  };

  private renderPassword() {
    const isLock = Boolean(this.props.lock);
    const { text } = this.t.in("auth");
    return (
      <PasswordStep
        whenFocused={this.componentName}
        title={text(isLock ? "pin.enabled" : "pin.setting")}
        hint={text(isLock ? "pin.unlock_with_pass" : "pin.update_with_pass")}
        backLabel={text(isLock ? "return" : "cancel", "common")}
        confirmLabel={text(isLock ? "login" : "confirm", "common")}
        onBack={this.back}
        onForgot={this.forgotPassword}
        onConfirmed={this.onPasswordConfirmed}
      />
    );
  }

  private renderPad(mode: PadMode) {
    const { code, shaking, saving, attempts } = this.state;
    const isLock = mode === "lock";
    const { text } = this.t.in("auth");
    const hint = isLock ? attempts !== 0 && "pin.unlock" : (`pin.${mode}` as const);
    const leave = isLock
      ? { text: text("logout", "common"), onPress: this.askForLogout }
      : { text: text("cancel", "common"), onPress: this.back, mode: "framed" as const };
    const usesPassword = isLock || mode === "update";
    return (
      <LockPage
        title={text(isLock ? "pin.enabled" : "pin.setting")}
        hint={hint ? text(hint) : undefined}
        buttons={
          usesPassword ? [leave, { text: text("use_password"), onPress: this.enterPassword }] : [leave]
        }
      >
        {isLock && <AttemptsLeft attempts={attempts} />}
        <PinPad
          code={code}
          onChange={this.checkCode}
          shaking={shaking}
          onShaken={this.onShaken}
          faded={isLock && attempts === 0}
        />
        {saving && <ActivityIndicator style={styles.saving} color={this.themeStyles.shapes.activityColor} />}
      </LockPage>
    );
  }

  render() {
    const { mode, bioSupportedTypes } = this.state;
    const { text } = this.t.in("auth");
    const next = text("next", "common");
    switch (mode) {
      case "forgot":
        return (
          <ForgotPassword internal lock={this.props.lock} onReset={() => this.setMode("resetPassword")} />
        );
      case "resetPassword":
        return <PasswordReset internal lock={this.props.lock} />;
      case "lockWithPassword":
      case "updateWithPassword":
        return this.renderPassword();
      case "new_info":
        return (
          <LockPage
            title={text("pin.setting")}
            buttons={[
              { text: text("cancel", "common"), onPress: this.back },
              { text: next, onPress: this.startNew },
            ]}
          >
            <PinAdvice />
          </LockPage>
        );
      case "bio":
        return (
          <LockPage
            title={text("pin.setting")}
            hint={text("pin.add_bio")}
            buttons={[{ text: next, onPress: this.askForSkipBiometrics }]}
          >
            <WayPanel
              title={text("with_bio")}
              ways={waysOf(bioSupportedTypes)}
              onPress={this.tryBioAuthenticate}
            />
            <ArrowLink text={text("pin.bio_not_needed")} onPress={this.askForSkipBiometrics} />
          </LockPage>
        );
      case "message":
        return (
          <LockPage
            title={text("pin.setting")}
            buttons={[{ text: text("finish", "common"), onPress: this.back }]}
          >
            <PinCompletion />
          </LockPage>
        );
      default:
        return this.renderPad(mode);
    }
  }
}

const styles = StyleSheet.create({ saving: { position: "absolute", alignSelf: "center", top: 0 } });

export default withCommonContext(Pin);
