import { StackActions } from "@react-navigation/native";
import { type ComponentType, useEffect, useLayoutEffect, useRef } from "react";
import { Common } from "@/common";
import { translateDefault } from "@/i18n";
import { messageOf } from "@/services/ask";
import { confirm } from "@/services/confirm";
import { useLang, useProfile } from "@/services/context";
import { logout, type Purpose } from "@/services/session";
import { useForm } from "@/ui/form";
import { RestingForm } from "@/ui/form/resting-form";
import { useDelivery } from "@/ui/form/use-delivery";
import { ScreenLayout, screen } from "@/ui/screen";
import { useCaption } from "@/ui/screen/captions";
import { TopBar } from "@/ui/screen/top-bar";
import { Back, useIsInFront, useIsThere, useScreen } from "@/ui/screen/use-screen";
import { AccountPage } from "./account-page";
import { AddressPage } from "./address-page";
import { AdultsPage } from "./adults-page";
import { AgreementsPage } from "./agreements-page";
import { ChildrenPage } from "./children-page";
import { DonePage } from "./done-page";
import { nothing, withoutPasswords } from "./drafts";
import { type Flow, FlowContext } from "./flow";
import type { UnfinishedAccount } from "./forms";
import { InterestsPage } from "./interests-page";
import { leadToErrors } from "./lead-to-errors";
import { PersonalPage } from "./personal-page";
import { findRegistration } from "./sending";
import { nameOf, type PageName, pageOf } from "./steps";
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
};

/** Registers a person or a household, or completes an account that has no person yet. */
export default screen("RegisterWithPersons", ({ needAddPerson, email, password }) => {
  const account = needAddPerson ? { email, password } : undefined;
  const purpose: Purpose = account ? `Complete ${email ?? "my account"}` : "Register";
  // Each account has a registration of its own, also if the screen is open already for another one.
  return <Wizard key={purpose} purpose={purpose} account={account} />;
});

function Wizard({ purpose, account }: { purpose: Purpose; account?: UnfinishedAccount }) {
  const { t } = useLang("auth");
  const { navigation, name, leave } = useScreen();
  const { reloadProfile } = useProfile();
  const isThere = useIsThere();
  const isInFront = useIsInFront();
  /** Without an address, the account is that of the signed-in person, who goes on with the app afterwards. */
  const isSignedIn = account && !account.email;
  const form = useForm(purpose, nothing(account ? "personal 0" : "type"));
  const { typeSelected } = form.values;
  const step = form.hasEnded ? "done" : form.step;
  useCaption({ name: `${translateDefault("register", "auth")} - ${nameOf(step, typeSelected)}` });

  const forgetPasswords = () => form.set(withoutPasswords(form.values));
  const isOpen = useRef(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the end of the screen counts
  useLayoutEffect(() => {
    isOpen.current = true;
    const rest = () => (!form.isSending || form.isInDoubt) && !form.hasEnded && forgetPasswords();
    // A registration from before the app's start has none either.
    rest();
    return () => {
      isOpen.current = false;
      rest();
    };
  }, [form]);

  const isComplete = isSignedIn && form.hasEnded;
  // The person may have been in another app when the city's answer came.
  useEffect(() => {
    if (isComplete && isInFront) navigation?.navigate("Main");
  }, [isComplete, isInFront, navigation]);

  /** Replaces this screen, so that the next registration begins anew. */
  const signIn = (afterRegistration: boolean) => {
    if (navigation?.isFocused()) navigation.dispatch(StackActions.popTo("Login", { afterRegistration }));
  };
  const askToLogOut = async () => {
    const { text } = t.in("alerts");
    const isSure = await confirm(text("LOGOUT_QUESTION_TITLE"), text("LOGOUT_QUESTION"), name);
    if (!isSure) return;
    // A person sent here by the login form isn't signed in yet. For others, the end of the session closes this screen.
    if (!Common.key) signIn(false);
    else if (await logout({ noOkMessage: true })) Common.navigation?.navigate("Login");
  };
  const leaveForm = () => {
    if (form.hasEnded) signIn(true);
    else if (form.isSending) leave();
    else if (account) askToLogOut();
    else signIn(false);
  };

  const finish = () => {
    if (isSignedIn) reloadProfile();
    form.end(t.text(`reg.registered_${typeSelected}`));
    // The account is complete now, and can be used to sign in.
    if (account && !isSignedIn && isThere()) signIn(true);
  };
  const hasWarned = useRef(false);
  const warn = async () => {
    if (hasWarned.current) return;
    hasWarned.current = true;
    const { text } = t.in("alerts");
    const wants = await confirm(text("REGISTRATION_MAY_EXIST_TITLE"), text("REGISTRATION_MAY_EXIST"), name);
    if (wants) signIn(true);
  };

  const deliver = useDelivery(form, { find: findRegistration(t), onDone: finish, onUnknown: warn });
  const send: Flow["send"] = (registration) =>
    form.send(async () => {
      const problem = await deliver(registration);
      if (!isOpen.current) forgetPasswords();
      if (!problem) return;
      leadToErrors(form, problem.errors);
      const title = t.text("REGISTRATION_NETWORK_FAILED_ERROR_TITLE", "alerts");
      Common.setAlert(messageOf(problem, title));
    });

  const Page = pages[pageOf(form.step).page];
  return (
    <ScreenLayout
      topMenu={<TopBar navigation={navigation} title={t.text("reg.title")} noSideMenu={Boolean(account)} />}
    >
      {/* For when no step leads back. A child's listener is asked only after that of the form. */}
      <Back onBack={leaveForm} />
      {form.hasEnded ? (
        !isComplete && <DonePage isFamily={typeSelected === "family"} onEnd={() => signIn(true)} />
      ) : (
        <RestingForm form={form}>
          <FlowContext value={{ form, account, send }}>
            <Page key={form.step} />
          </FlowContext>
        </RestingForm>
      )}
    </ScreenLayout>
  );
}
