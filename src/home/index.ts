import { translateDefault } from "@/i18n";
import { placeholder, type RouteRow, screen } from "@/ui/route";
import Entry from "./Entry";
import Main from "./Main";

export const routes: readonly RouteRow[] = [
  ["Entry", Entry, "Entry"],
  ["About", placeholder, translateDefault("about.title", "about")],
  ["Main", Main, translateDefault("main", "main")],
  ["Settings", placeholder, translateDefault("title", "settings")],
  ["PinViewTest", placeholder],
  ["PinCodeTest", placeholder],
  ["Contact", placeholder, translateDefault("title", "contact")],
  ["SubmitBugReport", placeholder, translateDefault("about.submit_report", "about")],
  ["Agreements", placeholder, translateDefault("about.regulations", "about")],
  ["FormattedAgreements", screen(() => import("./FormattedAgreements"))],
  ["Onboarding", screen(() => import("./Onboarding")), translateDefault("about.intro", "about")],
  ["Test", screen(() => import("@/ui/gallery"))],
  ["UpdateCheck", placeholder, translateDefault("about.update", "about")],
  ["Languages", placeholder],
];

export { MainSkeleton, OnboardingSkeleton } from "./skeletons";
export { UpdateOffer } from "./UpdateOffer";
