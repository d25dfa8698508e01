import type { CommonRecord } from "@/common";
import type { City } from "../city/city";
import { Clock } from "./clock";
import { Display, type View } from "./display";
import { readable, runApp } from "./engine";
import { natives } from "./natives";

export interface Owner {
  /** Signs this resident in. */
  as?: string;
  /** What the phone's secure storage holds besides. */
  secure?: Record<string, string>;
  /** What its other storage holds. */
  plain?: Record<string, string>;
  /** What comes of choosing a photo. Without it she refuses the app her photos. */
  pick?: () => Promise<object>;
  /** The settings that the app was built with. */
  environment?: Record<string, string>;
  /** What the city sent along with the notification whose touch has started the app. */
  touched?: object;
  /** She has gone on to another app while this one starts. */
  isElsewhere?: boolean;
}

/**
 * An Android phone with the app on it, without the phone: the app's own code runs here, and what it asks of Android is
 * answered by stand-ins.
 */
export class Phone {
  /** What has gone wrong so far. */
  readonly faults: string[] = [];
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
    { as, secure, plain = {}, pick, environment, touched, isElsewhere }: Owner = {},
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
    // The toolkit's tags of roots end in 1.
    const rootTag = this.windows * 10 + 1;
    this.callable.get("AppRegistry")?.().runApplication("main", { rootTag, initialProps: {}, fabric: true });
  }

  /**
   * What Android does when the size of its texts changes; and when somebody leaves the app and soon comes back, but then it
   * takes the old window away `late`. The app's code runs on.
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

  /** This app, or another one. */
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
    const whole = answer.then((response) => response.clone().arrayBuffer()).catch(() => {});
    this.underWay.add(whole);
    whole.then(() => this.underWay.delete(whole));
    return answer;
  };

  /** The record through which all parts of the app reach each other. */
  get common() {
    return this.app.__r("src/common/index.ts").Common;
  }

  /** Once the app has come to its first screen. */
  started = () => this.until("The app", () => this.isSplashGone && this.common.navigation && this.common);

  async open(route: string, parameters?: object) {
    const { navigation } = await this.started();
    navigation?.navigate(route, parameters);
    await this.wait(2000);
    this.display.examineCovers();
  }

  /** Lets the phone's time pass. What the city is asked for comes at once. */
  wait = (milliseconds: number) =>
    this.clock.pass(milliseconds, async () => {
      do {
        await Promise.all(this.underWay);
        await new Promise(setImmediate);
      } while (this.underWay.size > 0);
    });

  async until<Value>(what: string, look: () => Value): Promise<NonNullable<Value>> {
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

  get heard() {
    return this.display.heard;
  }

  get isTyping() {
    return this.display.isTyping;
  }

  /** The topmost view with this label or text. */
  private named(name: string | RegExp) {
    const isIt = (text?: string) => (typeof name === "string" ? text === name : name.test(text ?? ""));
    const isNamed = ({ props, children }: View) =>
      [props.accessibilityLabel, props.placeholder, props.title].some(isIt) ||
      children.some((child) => isIt(child.props.text));
    return this.until(`${name}`, () => this.display.find(isNamed).at(-1));
  }

  /** Of several, each is touched before the first one is let go. */
  async press(...names: (string | RegExp)[]) {
    const touches: object[] = [];
    const releases: (() => void)[] = [];
    for (const [identifier, name] of names.entries()) {
      const view = await this.named(name);
      const touch = { identifier, target: view.tag, timestamp: this.clock.time, pageX: 1, pageY: 1 };
      // A finger on a map is the map's.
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

  async type(name: string, text: string) {
    const field = await this.named(name);
    this.display.tell(field, "topFocus");
    this.display.tell(field, "topChange", { text, eventCount: 1 });
    await this.wait(100);
  }

  /** What stands in a field. */
  read = async (name: string): Promise<string> => (await this.named(name)).props.text;

  /** The back button takes away the keyboard first, and the app hears no more than that. */
  async hideKeyboard() {
    this.tellApp("keyboardDidHide", {});
    await this.wait(500);
  }

  /** As screen readers do, without a finger. */
  async slide(name: string, value: number) {
    this.display.tell(await this.named(name), "topChange", { value });
    await this.wait(100);
  }

  /** The phone's own back button. */
  async back() {
    this.tellApp("hardwareBackPress");
    await this.wait(500);
  }
}
