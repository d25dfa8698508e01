import { translateDefault } from "@/i18n";
import type { FormattedAgreementsParams } from "@/services/agreements";
import { loadable, partsOf } from "@/ui/screen/loadable";
import type { RouteRow } from "@/ui/screen/route";
import Entry from "./Entry";
import Main from "./Main";

declare module "@/services/routes" {
  interface Routes {
    Entry: undefined;
    About: undefined;
    Main: undefined;
    Settings: undefined;
    PinViewTest: undefined;
    PinCodeTest: undefined;
    Contact: { subject?: string; text?: string };
    SubmitBugReport: undefined;
    Agreements: undefined;
    FormattedAgreements: FormattedAgreementsParams;
    Onboarding: { forced?: boolean };
    Test: { theme?: string; lang?: string; section?: string };
    UpdateCheck: undefined;
    Languages: undefined;
  }
}

/** What the app begins with at its first start. */
export const Onboarding = loadable(() => import("./Onboarding"));

export const routes: readonly RouteRow[] = [
  ["Entry", Entry, "Entry"],
  ["About", loadable(() => import("./about/About")), translateDefault("about.title", "about")],
  ["Main", Main, translateDefault("main", "main")],
  ["Settings", loadable(() => import("./settings/Settings")), translateDefault("title", "settings")],
  ["PinViewTest", loadable(() => import("./developer/PinViewTest"))],
  ["PinCodeTest", loadable(() => import("./developer/PinCodeTest"))],
  ["Contact", loadable(() => import("./messages/Contact")), translateDefault("title", "contact")],
  [
    "SubmitBugReport",
    loadable(() => import("./messages/SubmitBugReport")),
    translateDefault("about.submit_report", "about"),
  ],
  [
    "Agreements",
    loadable(() => import("./about/Agreements")),
    translateDefault("about.regulations", "about"),
  ],
  ["FormattedAgreements", loadable(() => import("./FormattedAgreements"))],
  ["Onboarding", Onboarding, translateDefault("about.intro", "about")],
  ["Test", loadable(() => import("@/ui/gallery"))],
  ["UpdateCheck", loadable(() => import("./update/UpdateCheck")), translateDefault("about.update", "about")],
  ["Languages", loadable(() => import("./about/Languages"))],
];

export { MainSkeleton, OnboardingSkeleton } from "./skeletons";
/** Loads together with the screen that looks for an update. */
export const UpdateOffer = partsOf(() => import("./update/UpdateCheck"))("UpdateOffer");
