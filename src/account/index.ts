import { translateDefault } from "@/i18n";
import { loadable } from "@/ui/loadable";
import type { RouteRow } from "@/ui/route";
import BiometricsCheck from "./lock/BiometricsCheck";
import Pin from "./lock/Pin";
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
/** For others who register somebody. */
export * from "./registration/checks";
export { objectionTo } from "./registration/city-answers";
export { addressOf, emptyAdult, emptyChild } from "./registration/drafts";
export { adultForm, childForm } from "./registration/forms";
export { isLoginPlace, SignedIn } from "./SignedIn";

export const routes: readonly RouteRow[] = [
  ["Login", loadable(() => import("./Login")), translateDefault("login", "auth")],
  ["ForgotPassword", loadable(() => import("./ForgotPassword")), translateDefault("forgot_password", "auth")],
  ["PasswordReset", loadable(() => import("./PasswordReset")), translateDefault("reset.title", "auth")],
  [
    "CardsPersonEdit",
    loadable(() => import("./profile/CardsPersonEdit")),
    translateDefault("edit_info", "cards"),
  ],
  ["RegisterWithPersons", loadable(() => import("./registration/RegisterWithPersons")), -1],
  ["Pin", Pin],
  ["BiometricsSetup", loadable(() => import("./lock/BiometricsSetup"))],
  ["BiometricsCheck", BiometricsCheck],
];

/** What most people see first of the app: the locks come with it, while the other screens load when they are opened. */
export { BiometricsCheck, Pin };
