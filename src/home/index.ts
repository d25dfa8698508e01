import { translateDefault } from "@/i18n";
import type { FormattedAgreementsParams } from "@/services/agreements";
import { loadable } from "@/ui/loadable";
import { type RouteRow, screen } from "@/ui/route";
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

export const routes: readonly RouteRow[] = [
  ["Entry", Entry, "Entry"],
  ["About", screen(() => import("./about/About")), translateDefault("about.title", "about")],
  ["Main", Main, translateDefault("main", "main")],
  ["Settings", screen(() => import("./settings/Settings")), translateDefault("title", "settings")],
  ["PinViewTest", screen(() => import("./developer/PinViewTest"))],
  ["PinCodeTest", screen(() => import("./developer/PinCodeTest"))],
  ["Contact", screen(() => import("./messages/Contact")), translateDefault("title", "contact")],
  [
    "SubmitBugReport",
    screen(() => import("./messages/SubmitBugReport")),
    translateDefault("about.submit_report", "about"),
  ],
  ["Agreements", screen(() => import("./about/Agreements")), translateDefault("about.regulations", "about")],
  ["FormattedAgreements", screen(() => import("./FormattedAgreements"))],
  ["Onboarding", screen(() => import("./Onboarding")), translateDefault("about.intro", "about")],
  ["Test", screen(() => import("@/ui/gallery"))],
  ["UpdateCheck", screen(() => import("./update/UpdateCheck")), translateDefault("about.update", "about")],
  ["Languages", screen(() => import("./about/Languages"))],
];

export { MainSkeleton, OnboardingSkeleton } from "./skeletons";
/** Comes with the screen that looks for an update. */
export const UpdateOffer = loadable(async () => ({
  default: (await import("./update/UpdateCheck")).UpdateOffer,
}));
