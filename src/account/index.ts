import { translateDefault } from "@/i18n";
import type { RouteTable } from "@/services/routes";
import { partsOf } from "@/ui/screen/parts-of";
import { BiometricsCheck } from "./lock/biometrics-lock";
import { part } from "./part";
import type { EditorParameters } from "./profile/CardsPersonEdit";
import type { UnfinishedAccount } from "./registration/forms";

declare module "@/services/routes" {
  interface Routes {
    Login: { afterReset?: boolean; afterRegistration?: boolean };
    ForgotPassword: undefined;
    PasswordReset: undefined;
    CardsPersonEdit: EditorParameters;
    RegisterWithPersons: UnfinishedAccount & { needAddPerson?: 1 };
    Pin: undefined;
    BiometricsSetup: undefined;
    BiometricsCheck: undefined;
  }
}

export { InterestRows } from "./interest-rows";
export { ConsentEntry } from "./profile/consent-entry";
/** For other features that register people. */
export * from "./registration/checks";
export { addressOf, emptyAdult, emptyChild } from "./registration/drafts";
export { adultForm, childForm } from "./registration/forms";
export { MailFields, PasswordFields } from "./registration/login-fields";
export { useCheck } from "./registration/use-check";
export { isLoginPlace, SignedIn } from "./SignedIn";

export const routes = {
  Login: [part("Login"), translateDefault("login", "auth")],
  ForgotPassword: [part("ForgotPassword"), translateDefault("forgot_password", "auth")],
  PasswordReset: [part("PasswordReset"), translateDefault("reset.title", "auth")],
  // These two show a login, a part of `screens.ts`, so they can't be in there.
  CardsPersonEdit: [partsOf(() => import("./profile/CardsPersonEdit"))("default"), -1],
  RegisterWithPersons: [partsOf(() => import("./registration/RegisterWithPersons"))("default"), -1],
  Pin: [part("Pin"), -1],
  BiometricsSetup: [part("BiometricsSetup")],
  BiometricsCheck: [BiometricsCheck],
} satisfies RouteTable;

export { BiometricsLock } from "./lock/biometrics-lock";
export { PinLock } from "./lock/pin-lock";
