import { translateDefault } from "@/i18n";
import type { FormattedAgreementsParams } from "@/services/agreements";
import type { RouteTable } from "@/services/routes";
import { partsOf } from "@/ui/screen/parts-of";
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

const part = partsOf(() => import("./screens"));

/** What the app begins with at its first start. */
export const Onboarding = part("Onboarding");

export const routes = {
  Entry: [Entry, "Entry"],
  About: [part("About"), translateDefault("about.title", "about")],
  Main: [Main, translateDefault("main", "main")],
  Settings: [part("Settings"), translateDefault("title", "settings")],
  PinViewTest: [part("PinViewTest")],
  PinCodeTest: [part("PinCodeTest")],
  Contact: [part("Contact"), translateDefault("title", "contact")],
  SubmitBugReport: [part("SubmitBugReport"), translateDefault("about.submit_report", "about")],
  Agreements: [part("Agreements"), translateDefault("about.regulations", "about")],
  FormattedAgreements: [part("FormattedAgreements")],
  Onboarding: [Onboarding, translateDefault("about.intro", "about")],
  Test: [partsOf(() => import("@/ui/gallery"))("Gallery")],
  UpdateCheck: [part("UpdateCheck"), translateDefault("about.update", "about")],
  Languages: [part("Languages")],
} satisfies RouteTable;

export { MainSkeleton, OnboardingSkeleton } from "./skeletons";
export const UpdateOffer = part("UpdateOffer");
