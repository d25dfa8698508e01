import { Component } from "react";
import { Common } from "@/common";
import type { CommonProps, Navigation, Route } from "@/services/context";
import type { RouteName, RouteParameters } from "@/services/routes";
import type { AlertRequest } from "../balloon";
import { onBackIn } from "./back";
import { setClosed, setFocused } from "./focus";
import { leave } from "./leave";

/** What a screen gets from the stack. A panel inside a screen, and a lock, have no navigation of their own. */
export interface ScreenProps extends CommonProps {
  navigation?: Navigation;
  route?: Route;
  /** Names a copy apart that is open beside the route. */
  componentName?: string;
  /** The screen lies over the whole app until the person has proved who they are. */
  lock?: boolean;
}

/**
 * What all screens have in common: a name, knowing whether they are in front, the back button, and the theme, the
 * language and the person as they are now.
 *
 *     class Weather extends ScreenBase {
 *       static componentName = "Weather"; // the route's name
 *       backPress = this.leave;
 *       render() { return <Text>{this.t.text("title", "weather")}</Text>; }
 *     }
 *     export default withCommonContext(Weather);
 */
export abstract class ScreenBase<Props = object, State = object> extends Component<
  ScreenProps & Props,
  State
> {
  /** Equals the route's name. It is written out, since a release build shortens the names of classes. */
  static componentName = "";

  readonly componentName: string;
  private noScreenName = false;
  private readonly ends: (() => void)[] = [];
  private readonly taken: Record<string, number> = {};
  private opening = { with: this.props.route?.params, number: 0 };

  constructor(props: ScreenProps & Props) {
    super(props);
    this.componentName = props.componentName ?? (this.constructor as typeof ScreenBase).componentName;
    Common.isSideMenuOpenedPerCompo[this.componentName] = false;
  }

  get t() {
    return this.props.langs.t;
  }
  get lang() {
    return this.props.langs.lang;
  }
  get tf() {
    return this.props.langs.tf;
  }
  get theme() {
    return this.props.theme;
  }
  get themeStyles() {
    return this.props.themeStyles;
  }
  get profile() {
    return this.props.profile;
  }

  /** What the hardware back button does once no balloon is in its way; without it the press goes to whoever is below. */
  backPress?(): unknown;

  /** For a screen whose name depends on what it shows, such as its tab; -1 stands in its row of the route table. */
  screenName?(): string;

  componentDidMount(options?: { noScreenName?: boolean }) {
    this.noScreenName = Boolean(options?.noScreenName);
    const { navigation } = this.props;
    if (navigation)
      this.ends.push(
        navigation.addListener("focus", () => this.setComponentFocused(true)),
        navigation.addListener("blur", () => this.setComponentFocused(false)),
      );
    else Common.setScreenName(`tmp_noNAVFor_${this.componentName}`);
    if (this.backPress) this.ends.push(onBackIn(this.props, () => this.backPress?.()));
    // While its code was loading, the person may have gone on to another screen.
    this.setComponentFocused(navigation?.isFocused() ?? true);
  }

  componentWillUnmount() {
    for (const end of this.ends.splice(0)) end();
    setClosed(this);
  }

  setComponentFocused(focused: boolean) {
    setFocused(this, focused);
    if (!focused) return;
    if (this.noScreenName) return Common.setScreenName(`tmp_noScreenNameFlag_${this.componentName}`);
    const name = this.screenName?.() ?? Common.getScreenName(this.componentName);
    if (name) Common.setScreenName(Common.isSideMenuOpenedPerCompo[this.componentName] ? "Side Menu" : name);
  }

  /** What the screen was opened with: `this.parameters<"Login">()`. */
  protected parameters<Name extends RouteName>() {
    return (this.props.route?.params ?? {}) as RouteParameters<Name>;
  }

  /**
   * Another one each time that the route is opened anew, as by a notification. As the `key` of the page it lets that
   * begin anew too.
   */
  protected get openingNumber() {
    const params = this.props.route?.params;
    if (params !== this.opening.with) this.opening = { with: params, number: this.opening.number + 1 };
    return this.opening.number;
  }

  /** Goes back in the stack. */
  protected leave = () => leave(this.props.navigation);

  /** Shows a message or a question that belongs to this screen. */
  protected setAlert(request: AlertRequest) {
    Common.setAlert({ whenFocused: this.componentName, ...request });
  }

  /**
   * A route parameter that selects something travels with a time stamp, such as `mode` with `mode_set_time`. True once
   * for each newer stamp of that name: then the parameter is to be taken.
   */
  protected isNewer(stampName: string): boolean {
    const stamp = Number((this.props.route?.params as Record<string, unknown> | undefined)?.[stampName]);
    if (!(stamp > (this.taken[stampName] ?? 0))) return false;
    this.taken[stampName] = stamp;
    return true;
  }
}
