import { translateDefault } from "@/i18n";
import { type RouteRow, screen } from "@/ui/route";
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
  ["Login", screen(() => import("./Login")), translateDefault("login", "auth")],
  ["ForgotPassword", screen(() => import("./ForgotPassword")), translateDefault("forgot_password", "auth")],
  ["PasswordReset", screen(() => import("./PasswordReset")), translateDefault("reset.title", "auth")],
  [
    "CardsPersonEdit",
    screen(() => import("./profile/CardsPersonEdit")),
    translateDefault("edit_info", "cards"),
  ],
  ["RegisterWithPersons", screen(() => import("./registration/RegisterWithPersons")), -1],
  ["Pin", Pin],
  ["BiometricsSetup", screen(() => import("./lock/BiometricsSetup"))],
  ["BiometricsCheck", BiometricsCheck],
];

/** What most people see first of the app: the locks come with it, while the other screens load when they are opened. */
export { BiometricsCheck, Pin };
