import { StackActions } from "@react-navigation/native";
import type { ComponentType } from "react";
import { Common } from "@/common";
import { translateDefault } from "@/i18n";
import { confirm } from "@/services/confirm";
import { withCommonContext } from "@/services/context";
import { openDraft } from "@/services/drafts";
import type { RouteParameters } from "@/services/routes";
import { logout } from "@/services/session";
import type { AlertRequest } from "@/ui/balloon";
import { ScreenBase, ScreenLayout, type ScreenProps } from "@/ui/screen";
import { TopBar } from "@/ui/top-bar";
import { AccountPage } from "./account-page";
import { AddressPage } from "./address-page";
import { AdultsPage } from "./adults-page";
import { AgreementsPage } from "./agreements-page";
import { ChildrenPage } from "./children-page";
import { DonePage } from "./done-page";
import { beforePasswords, emptyAdult, emptyChild, type RegistrationState, withoutPasswords } from "./drafts";
import { type Flow, FlowContext, type FormError } from "./flow";
import type { UnfinishedAccount } from "./forms";
import { InterestsPage } from "./interests-page";
import { PersonalPage } from "./personal-page";
import { type PageName, pageOf, screenNameOf } from "./steps";
import { ConfirmationPage, TypePage } from "./type-pages";

const pages: Record<PageName, ComponentType> = {
  type: TypePage,
  confirmation: ConfirmationPage,
  personal: PersonalPage,
  account: AccountPage,
  address: AddressPage,
  interests: InterestsPage,
  agreements: AgreementsPage,
  adults: AdultsPage,
  children: ChildrenPage,
  done: DonePage,
};

/** The account to complete, when the screen was opened for one. */
function accountIn({ route }: Pick<ScreenProps, "route">): UnfinishedAccount | undefined {
  const { needAddPerson, email, password } = (route?.params ?? {}) as RouteParameters<"RegisterWithPersons">;
  return needAddPerson ? { email, password } : undefined;
}

const purposeOf = (props: Pick<ScreenProps, "route">) => {
  const account = accountIn(props);
  return account ? `Complete ${account.email ?? "my account"}` : "Register";
};

const emptyState = (account?: UnfinishedAccount): RegistrationState => ({
  typeSelected: account && "single",
  step: account ? 1 : 0,
  isSent: false,
  adults: 1,
  children: 0,
  adultsInfo: [],
  childrenInfo: [],
  agrees: { all: false, rules: false, personalData: false, entitled: false, informed: false },
});

const replaced = <Item,>(list: readonly Item[], index: number, item: Item) =>
  Object.assign([...list], { [index]: item });

/** Registers a person or a household, or completes an account that has no person yet. */
class RegisterWithPersons extends ScreenBase<object, RegistrationState & { askingAt?: number }> {
  static componentName = "RegisterWithPersons";
  private readonly draft = openDraft(purposeOf(this.props), emptyState(this.account));
  /** All that is entered. What a page adds while the screen closes reaches no state any more, but the draft. */
  private entered = this.account ? this.draft.values : beforePasswords(this.draft.values);
  state: RegistrationState & { askingAt?: number } = this.entered;

  private get account() {
    return accountIn(this.props);
  }

  private getScreenName = () => `${translateDefault("register", "auth")} - ${screenNameOf(this.state)}`;

  private reportPage() {
    if (this.props.navigation?.isFocused()) Common.setScreenName(this.getScreenName());
  }

  setComponentFocused(focused: boolean) {
    super.setComponentFocused(focused);
    if (focused) this.reportPage();
  }

  componentDidUpdate(_before: ScreenProps, { step, typeSelected }: RegistrationState) {
    if (step === this.state.step && typeSelected === this.state.typeSelected) return;
    this.reportPage();
  }

  backPress = () => {
    const { step, typeSelected, isSent } = this.state;
    if (isSent) this.finish();
    else if (this.isSending) this.leave();
    else if (step === 1 && this.account) this.askToLogOut();
    else if (step > 0) this.update(() => ({ step: step - 1 }));
    else if (typeSelected) this.update(() => ({ typeSelected: undefined }));
    else this.toLogin();
  };

  /** The city is being asked for what this step needs. */
  private get isAsking() {
    return this.state.askingAt === this.state.step;
  }

  /** Only the last step registers; those before it have something checked. */
  private get isSending() {
    return this.isAsking && pageOf({ ...this.state, step: this.state.step + 1 }).page === "done";
  }

  /** Nothing leads back here: the next registration begins anew. */
  private toLogin = (parameters?: object) => {
    const { navigation } = this.props;
    if (navigation?.isFocused()) navigation.dispatch(StackActions.popTo("Login", parameters));
  };

  private update(change: (entered: RegistrationState) => Partial<RegistrationState>) {
    this.entered = { ...this.entered, ...change(this.entered) };
    this.setState(this.entered);
    if (this.entered.isSent) this.draft.end();
    else this.draft.keep(withoutPasswords(this.entered));
  }

  private async askToLogOut() {
    const { text } = this.t.in("alerts");
    const isSure = await confirm(text("LOGOUT_QUESTION_TITLE"), text("LOGOUT_QUESTION"), this.componentName);
    // Whom the login form has sent here isn't signed in yet. Otherwise the end of the session closes this screen.
    if (isSure && (!Common.key || (await logout({ noOkMessage: true }))))
      Common.navigation?.navigate("Login");
  }

  private change: Flow["change"] = (changes) => this.update(() => changes);

  private changeAdult: Flow["changeAdult"] = (index, changes) =>
    this.update(({ adultsInfo }) => ({
      adultsInfo: replaced(adultsInfo, index, { ...emptyAdult, ...adultsInfo[index], ...changes }),
    }));

  private changeChild: Flow["changeChild"] = (index, changes) =>
    this.update(({ childrenInfo }) => ({
      childrenInfo: replaced(childrenInfo, index, { ...emptyChild, ...childrenInfo[index], ...changes }),
    }));

  private ask: Flow["ask"] = async (request) => {
    const { step } = this.entered;
    this.setState({ askingAt: step });
    try {
      return await request;
    } finally {
      this.setState(({ askingAt }) => ({ askingAt: askingAt === step ? undefined : askingAt }));
    }
  };

  private say = (message: AlertRequest) =>
    new Promise<void>((read) => Common.setAlert({ ...message, onSettled: () => read() }));

  private sayError = (key: FormError) =>
    this.say({ alertTitle: this.t.text(`${key}_TITLE`, "alerts"), alert: this.t.text(key, "alerts") });

  private next: Flow["next"] = (changes = {}) => {
    this.update(({ step }) => ({ ...changes, step: step + 1 }));
    if (!changes.isSent) return;
    const { navigation, reloadProfile } = this.props;
    const isFamily = this.entered.typeSelected === "family";
    const isSignedIn = this.account && !this.account.email;
    if (isSignedIn) reloadProfile();
    // Whoever has gone elsewhere meanwhile hears of it there.
    if (!navigation?.isFocused())
      Common.setAlert({ alert: this.t.text(`reg.registered_${isFamily ? "family" : "single"}`, "auth") });
    else if (isSignedIn) navigation.navigate("Main");
    // An account that is complete: its person signs in with it.
    else if (this.account) this.finish();
  };

  private finish = () => this.toLogin({ afterRegistration: true });

  render() {
    const { account, state } = this;
    const CurrentPage = pages[pageOf(state).page];
    const flow: Flow = {
      state,
      account,
      isAsking: this.isAsking,
      change: this.change,
      changeAdult: this.changeAdult,
      changeChild: this.changeChild,
      ask: this.ask,
      say: this.say,
      sayError: this.sayError,
      next: this.next,
      finish: this.finish,
      read: (text) => this.props.navigation?.navigate("FormattedAgreements", text),
    };
    return (
      <ScreenLayout
        topMenu={
          <TopBar
            navigation={this.props.navigation}
            title={this.t.text("reg.title", "auth")}
            noSideMenu={Boolean(account)}
            getScreenName={this.getScreenName}
          />
        }
        page={
          <FlowContext value={flow}>
            <CurrentPage key={state.step} />
          </FlowContext>
        }
      />
    );
  }
}

const Registration = withCommonContext(RegisterWithPersons);

/** Each account has a registration of its own, also when the screen was open already for another. */
export default function RegistrationByAccount(props: Pick<ScreenProps, "navigation" | "route">) {
  return <Registration key={purposeOf(props)} {...props} />;
}
