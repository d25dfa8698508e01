import { Common } from "@/common";
import { openAtStart } from "@/platform/environment";
import type { Navigation } from "@/services/context";
import type { Destination } from "@/services/routes";
import type { Shell } from "./shell";

/** Gives the screen to open, if it is still wanted once there is a stack. */
type Wish = () => Destination | false | undefined;

const none: Wish = () => undefined;

/** Decides which screens open after the start. */
export class Opening {
  /** The stack's navigation object, once the first screen has passed it on. */
  private navigation?: Navigation;

  /** They open in this order, so the last one is in front. */
  private readonly wishes = {
    /** The form that was open when Android ended the app. */
    form: none,
    /** Over the form: the user has touched it just now. */
    notification: none,
    /** Only if nothing has opened yet. When the user leaves another first screen, `Entry` opens the dashboard. */
    dashboard: (() =>
      !this.shell.isLocked &&
      this.navigation?.isFocused() && [Common.onboarded ? "Main" : "Onboarding"]) as Wish,
    /** In a browser, the page's address may name a route. */
    address: (() => openAtStart && [openAtStart.route, openAtStart.parameters]) as Wish,
    /** What a signed-in user has to complete. */
    account: none,
  };

  constructor(private readonly shell: Shell) {}

  /** Opens a screen; during the start, as soon as there is a stack. */
  open(name: "form" | "notification" | "account", wish: Wish) {
    if (this.navigation) this.grant(wish);
    else this.wishes[name] = wish;
  }

  openDashboard = () => this.grant(this.wishes.dashboard);

  private grant(wish: Wish) {
    const destination = this.navigation && wish();
    if (destination) this.navigation?.navigate(...destination);
  }

  /**
   * The screens of a new stack: usually the dashboard over the first screen, and for a new user the introduction over
   * both.
   */
  firstScreens = () => {
    if (this.shell.isLocked || this.wishes.form() || this.wishes.notification()) return;
    const names = ["Entry", "Main", ...(Common.onboarded ? [] : ["Onboarding"])];
    return { index: names.length - 1, routes: names.map((name) => ({ name })) };
  };

  /** Called by the first screen of a stack. */
  setNavigation = (navigation: Navigation) => {
    if (this.navigation) return;
    Common.navigation = navigation;
    this.navigation = navigation;
    for (const wish of Object.values(this.wishes)) this.grant(wish);
  };

  onStackGone = () => {
    // Android may remove the app's old window after the new one has been made.
    if (Common.navigation === this.navigation) Common.navigation = undefined;
    this.navigation = undefined;
  };
}
