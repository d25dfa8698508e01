import type { CommonRecord } from "@/common";
import type { Destination, RouteName } from "@/services/routes";
import type { City } from "../city/city";
import { Clock } from "./clock";
import { Display } from "./display";
import { readable, runApp } from "./engine";
import { natives } from "./natives";
import { nameOf } from "./reader";
import type { View } from "./view";

export interface Owner {
  /** The e-mail address of the resident who is signed in. */
  as?: string;
  /** Further entries of the secure storage. */
  secure?: Record<string, string>;
  /** The entries of the plain storage. */
  plain?: Record<string, string>;
  /** The result of choosing a photo. Without it, the permission for photos is refused. */
  pick?: () => Promise<object>;
  /** What the user picks in dialogs for a day or a time, such as 2026-03-12T07:30. */
  moment?: string;
  /** The variables that the app was built with. */
  environment?: Record<string, string>;
  /** The data of a notification that has started the app. */
  touched?: object;
  /** Another app is in front while this one starts. */
  isElsewhere?: boolean;
}

/** A simulated Android phone: it runs the app's own code, and stand-ins answer for Android. */
export class Phone {
  /** The errors so far. */
  readonly faults: string[] = [];
  /** The Polish texts of records that came with a Ukrainian one beside them. */
  readonly translated = new Set<string>();
  readonly secure: Record<string, string>;
  readonly plain: Record<string, string>;
  readonly files = new Map<string, Uint8Array>();
  private readonly clock = new Clock();
  private readonly underWay = new Set<Promise<unknown>>();
  // biome-ignore lint/suspicious/noExplicitAny: what the app's code offers to the phone
  private readonly callable = new Map<string, () => any>();
  private readonly app: {
    __r: (path: string) => { Common: CommonRecord };
    RN$stopSurface: (rootTag: number) => void;
  };
  private windows = 0;
  private isInFront: boolean;
  private isSplashGone = false;

  readonly report = (fault: unknown) => this.faults.push(readable(fault)) > 0;
  private readonly display = new Display(this.clock.start, this.report);

  constructor(
    private readonly city: City,
    { as, secure, plain = {}, pick, moment, environment, touched, isElsewhere }: Owner = {},
  ) {
    this.isInFront = !isElsewhere;
    const session = as && city.people.signIn(as);
    this.secure = {
      ...(session && { KEY: session.key, TOKEN: session.token, USER_ID: session.user_id }),
      ONBOARDED: "1",
      ...secure,
    };
    this.plain = plain;
    const { clock, display, files, request } = this;
    this.app = runApp(clock, this.report, {
      nativeFabricUIManager: display.renderer,
      RN$registerCallableModule: (name: string, get: () => unknown) => this.callable.set(name, get),
      RN$handleException: this.report,
      ...natives({
        clock,
        display,
        secure: this.secure,
        plain,
        pick,
        moment,
        files,
        environment,
        touched,
        isInFront: () => this.isInFront,
        hideSplash: () => {
          this.isSplashGone = true;
        },
        request,
      }),
    });
    this.openWindow();
  }

  private openWindow() {
    this.windows += 1;
    // React Native's root tags end in 1.
    const rootTag = this.windows * 10 + 1;
    this.callable.get("AppRegistry")?.().runApplication("main", { rootTag, initialProps: {}, fabric: true });
  }

  /**
   * Recreates the window, as Android does when the text size changes, or when the user leaves the app and soon returns.
   * With `late`, the old window is removed after the new one is there. The app's code keeps running.
   */
  async renewWindow(late = false) {
    const endOld = this.app.RN$stopSurface.bind(undefined, this.windows * 10 + 1);
    this.bringToFront(false);
    if (!late) endOld();
    await this.wait(100);
    this.bringToFront();
    this.openWindow();
    await this.wait(2000);
    if (late) endOld();
  }

  /** Brings this app or another one to the front. */
  bringToFront(isInFront = true) {
    this.isInFront = isInFront;
    this.tellApp("appStateDidChange", { app_state: isInFront ? "active" : "background" });
  }

  private tellApp(event: string, content?: object) {
    this.callable.get("RCTDeviceEventEmitter")?.().emit(event, content);
  }

  private readonly request = (url: string, options: RequestInit) => {
    // From an emulator, this address leads to the machine that it runs on.
    const address = url.replace("http://10.0.2.2:8090", this.city.url);
    if (!address.startsWith(this.city.url)) throw new Error(`${url} leads out of the city`);
    const answer = fetch(address, options);
    const whole = answer
      .then(async (response) => this.noteTranslated(await response.clone().text()))
      .catch(() => {});
    this.underWay.add(whole);
    whole.then(() => this.underWay.delete(whole));
    return answer;
  };

  private noteTranslated(reply: string) {
    const { translated } = this;
    JSON.parse(reply, function (this: Record<string, unknown>, field, value) {
      const inUkrainian = this[`${field}_ua`];
      if (typeof value === "string" && inUkrainian && inUkrainian !== value) translated.add(value);
      return value;
    });
  }

  /** The app's `Common` record. */
  get common() {
    return this.app.__r("src/common/index.ts").Common;
  }

  /** Resolves when the first screen is there. */
  started = () => this.until("The app", () => this.isSplashGone && this.common.navigation && this.common);

  async open(route: RouteName, parameters?: object) {
    const { navigation } = await this.started();
    navigation?.navigate(...([route, parameters] as Destination));
    await this.wait(2000);
    this.display.examineCovers();
  }

  /** Lets the phone's time pass. The city's answers take no time. */
  wait = (milliseconds: number) =>
    this.clock.pass(milliseconds, async () => {
      do {
        await Promise.all(this.underWay);
        await new Promise(setImmediate);
      } while (this.underWay.size > 0);
    });

  async until<Value>(what: string, look: () => Value | false | undefined): Promise<Value> {
    for (let waited = 0; waited < 30_000; waited += 100) {
      const found = look();
      if (found) return found;
      await this.wait(100);
    }
    throw new Error(
      `${what} never came. ${[`The phone shows: ${this.texts.join(" | ")}`, ...this.faults].join("\n")}`,
    );
  }

  get texts(): string[] {
    return this.display.find(({ name }) => name === "RCTRawText").map(({ props }) => props.text);
  }

  written(recording?: boolean) {
    return this.display.written(recording);
  }

  get heard() {
    return this.display.heard;
  }

  get ledTo() {
    return this.display.ledTo;
  }

  get isTyping() {
    return this.display.isTyping;
  }

  private readonly find = (name: string | RegExp) => {
    const isIt = (text?: string) => (typeof name === "string" ? text === name : name.test(text ?? ""));
    const isNamed = ({ props, children }: View) =>
      [props.accessibilityLabel, props.placeholder, props.title].some(isIt) ||
      children.some((child) => isIt(child.props.text));
    return this.display.find(isNamed).at(-1);
  };

  has = (name: string | RegExp) => Boolean(this.find(name));

  /** The topmost view with this label or text. */
  private readonly named = (name: string | RegExp) => this.until(`${name}`, () => this.find(name));

  /** Touches all of them before the first one is released. */
  async press(...names: (string | RegExp)[]) {
    const touches: object[] = [];
    const releases: (() => void)[] = [];
    for (const [identifier, name] of names.entries()) {
      const view = await this.named(name);
      const touch = { identifier, target: view.tag, timestamp: this.clock.time, pageX: 1, pageY: 1 };
      // The map handles touches on its markers.
      if (view.name === "RNMapsMarker") this.display.tell(view, "topPress", { action: "marker-press" });
      const tell = (type: string) =>
        this.display.tell(view, type, { ...touch, touches: [...touches], changedTouches: [touch] });
      touches.push(touch);
      tell("topTouchStart");
      releases.push(() => {
        touches.shift();
        tell("topTouchEnd");
      });
      await this.wait(100);
    }
    for (const release of releases) {
      release();
      await this.wait(50);
    }
    await this.wait(1500);
    this.display.examineCovers();
  }

  /** Presses a control as a screen reader does, without a touch. */
  async click(name: string) {
    const isIt = (view: View) => Boolean(view.props.onClick) && nameOf(view) === name;
    this.display.tell(await this.until(name, () => this.display.find(isIt).at(-1)), "topClick");
    await this.wait(2000);
  }

  async type(name: string, text: string) {
    const field = await this.named(name);
    this.display.tell(field, "topFocus");
    this.display.tell(field, "topChange", { text, eventCount: 1 });
    await this.wait(100);
  }

  /** The text of a field. */
  read = async (name: string): Promise<string> => (await this.named(name)).props.text;

  /** Closes the keyboard, as the first press of the back button does. The app gets no other event. */
  async hideKeyboard() {
    this.tellApp("keyboardDidHide", {});
    await this.wait(500);
  }

  /** Moves a slider as screen readers do, without a touch. */
  async slide(name: string, value: number) {
    this.display.tell(await this.named(name), "topChange", { value });
    await this.wait(100);
  }

  /** Presses the phone's back button. */
  async back() {
    this.tellApp("hardwareBackPress");
    await this.wait(500);
  }
}
