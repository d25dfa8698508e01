import type { ComponentType } from "react";
import { Common } from "@/common";
import { translateDefault } from "@/i18n";
import { confirm } from "@/services/confirm";
import { withCommonContext } from "@/services/context";
import type { RouteParameters } from "@/services/routes";
import { logout } from "@/services/session";
import type { AlertRequest } from "@/ui/balloon";
import { catchDoubleTap } from "@/ui/double-tap";
import { ScreenBase, ScreenLayout, type ScreenProps } from "@/ui/screen";
import { TopBar } from "@/ui/top-bar";
import { AccountPage } from "./account-page";
import { AddressPage } from "./address-page";
import { AdultsPage } from "./adults-page";
import { AgreementsPage } from "./agreements-page";
import { ChildrenPage } from "./children-page";
import { DonePage } from "./done-page";
import { emptyAdult, emptyChild, type RegistrationState } from "./drafts";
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
class RegisterWithPersons extends ScreenBase<object, RegistrationState & { isAsking: boolean }> {
  static componentName = "RegisterWithPersons";
  state = { ...emptyState(accountIn(this.props)), isAsking: false };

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

  componentDidUpdate(before: ScreenProps, { step, typeSelected }: RegistrationState) {
    if (this.isOtherAccount(before)) this.setState(emptyState(this.account));
    else if (step !== this.state.step || typeSelected !== this.state.typeSelected) {
      this.reportPage();
      catchDoubleTap();
    }
  }

  /** The screen was open already when it was opened for somebody else. */
  private isOtherAccount(before: ScreenProps) {
    if (before.route?.params === this.props.route?.params) return false;
    const [last, now] = [accountIn(before), this.account];
    if (!last || !now) return Boolean(last ?? now);
    return this.state.isSent || (now.email ?? last.email) !== last.email;
  }

  backPress = () => {
    const { step, typeSelected, isAsking } = this.state;
    // The answer leads on from this step.
    if (isAsking) return;
    if (step === 1 && this.account) this.askToLogOut();
    else if (step > 0) this.setState({ step: step - 1 });
    else if (typeSelected) this.setState({ typeSelected: undefined });
    else this.toLogin();
  };

  private toLogin = () => this.props.navigation?.navigate("Login");

  private async askToLogOut() {
    const { text } = this.t.in("alerts");
    const isSure = await confirm(text("LOGOUT_QUESTION_TITLE"), text("LOGOUT_QUESTION"), this.componentName);
    // The end of the session closes this screen.
    if (isSure && (await logout({ noOkMessage: true }))) Common.navigation?.navigate("Login");
  }

  private change: Flow["change"] = (changes) => this.setState(changes as RegistrationState);

  private changeAdult: Flow["changeAdult"] = (index, changes) =>
    this.setState(({ adultsInfo }) => ({
      adultsInfo: replaced(adultsInfo, index, { ...emptyAdult, ...adultsInfo[index], ...changes }),
    }));

  private changeChild: Flow["changeChild"] = (index, changes) =>
    this.setState(({ childrenInfo }) => ({
      childrenInfo: replaced(childrenInfo, index, { ...emptyChild, ...childrenInfo[index], ...changes }),
    }));

  private ask: Flow["ask"] = async (request) => {
    this.setState({ isAsking: true });
    try {
      return await request;
    } finally {
      this.setState({ isAsking: false });
    }
  };

  private say = (message: AlertRequest) =>
    new Promise<void>((read) => this.setAlert({ ...message, onSettled: () => read() }));

  private sayError = (key: FormError) =>
    this.say({ alertTitle: this.t.text(`${key}_TITLE`, "alerts"), alert: this.t.text(key, "alerts") });

  private next: Flow["next"] = (changes = {}) => {
    // An account that is complete: its person signs in again.
    const isOver = this.account && (changes.isSent || this.state.isSent);
    this.setState(({ step }) => ({ ...changes, step: isOver ? step : step + 1 }) as RegistrationState);
    if (isOver) this.toLogin();
  };

  private finish = () => {
    this.setState(emptyState(this.account));
    this.toLogin();
  };

  render() {
    const { account, state } = this;
    const CurrentPage = pages[pageOf(state).page];
    const flow: Flow = {
      state,
      account,
      isAsking: state.isAsking,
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
            alternativeBack={this.backPress}
            getScreenName={this.getScreenName}
          />
        }
        page={
          <FlowContext value={flow}>
            <CurrentPage key={`${account?.email} ${state.step}`} />
          </FlowContext>
        }
      />
    );
  }
}

export default withCommonContext(RegisterWithPersons);
