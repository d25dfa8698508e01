import { existsSync } from "node:fs";
import type { LatLng, Region } from "@/platform/map";
import { Nesting } from "./nesting";
import { heard, nameOf } from "./reader";
import type { View } from "./view";

type Tell = (...numbers: number[]) => void;
type EventHandler = (handle: unknown, type: string, payload: object) => void;

export const FRAME = { x: 0, y: 0, width: 392, height: 850 };
const INSETS = { top: 24, right: 0, bottom: 48, left: 0 };
const box = Object.values(FRAME);
const CONTROLS = new Set("button checkbox combobox link option radio switch tab".split(" "));

/** All other native functions do nothing. */
export const quietly = <Native extends object>(native: Native): Native =>
  new Proxy(native, { get: (own, name) => Reflect.get(own, name) ?? (() => undefined) });

const childless = (view: View, changes?: View["props"]): View => ({
  ...view,
  props: { ...view.props, ...changes },
  children: [],
});

/** Four parts of a list fill the screen. */
function frameOf(view: View, parent?: View, scroller?: View) {
  const isRow = /Horizontal/.test(`${parent?.name} ${scroller?.name}`);
  const [place, size] = isRow ? (["x", "width"] as const) : (["y", "height"] as const);
  const part = FRAME[size] / 4;
  if (parent?.name.endsWith("ScrollView")) return { ...FRAME, [size]: part * view.children.length };
  if (scroller?.name.endsWith("ScrollView"))
    return { ...FRAME, [place]: part * Number(parent?.children.indexOf(view)), [size]: part };
  return FRAME;
}

const isLine = ({ name }: View) => /^RNMaps.*Poly/.test(name);
const pointsOf = ({ props }: View) => JSON.stringify([props.coordinates, props.holes]);

const within = (view: View, test: (view: View) => boolean): View[] => [
  ...(test(view) ? [view] : []),
  ...view.children.flatMap((child) => within(child, test)),
];

/** Stands in for Android's views: the renderer builds a plain tree, which is checked while it grows. */
export class Display {
  private readonly roots = new Map<number, View[]>();
  private readonly examined = new WeakSet<View>();
  private readonly laidOut = new Map<number, string>();
  private readonly onMaps = new Map<number, View[]>();
  /** Where the app has moved each map. */
  private readonly regions = new Map<number, Region>();
  /** The points of each line when the map first drew it. */
  private readonly firstPoints = new Map<number, string>();
  /** Covered screens, which Android has removed from its window. */
  private readonly detached = new Set<number>();
  private readonly nesting: Nesting;
  /** Where the app has led the screen reader. */
  ledTo = "";
  private handler: EventHandler = () => {};

  constructor(
    private readonly soon: (run: () => void, delay?: number) => void,
    private readonly report: (fault: string) => void,
  ) {
    this.nesting = new Nesting(report);
  }

  /** The functions that the renderer calls. Each measured view fills the screen. */
  readonly renderer = quietly({
    sendAccessibilityEvent: (view: View) => {
      const { name, props } = view;
      this.ledTo = nameOf(view);
      if (!props.accessible) this.report(`A screen reader isn't led to a ${name} that isn't accessible`);
    },
    createNode: (tag: number, name: string, _root: number, props: object, handle: unknown): View => ({
      tag,
      name,
      props: { ...props },
      handle,
      children: [],
    }),
    cloneNodeWithNewChildren: childless,
    cloneNodeWithNewChildrenAndProps: childless,
    cloneNodeWithNewProps: (view: View, props: View["props"]): View => {
      const { accessibilityState: before, accessibilityLabel: label } = view.props;
      const { accessibilityState: state = before } = props;
      if (before?.disabled && state?.disabled === undefined)
        this.report(`Screen readers go on saying that "${label}" is disabled, until it's false`);
      return { ...childless(view, props), children: [...view.children] };
    },
    createChildSet: () => [],
    appendChild: ({ children }: View, child: View) => children.push(child),
    appendChildToSet: (set: View[], child: View) => set.push(child),
    completeRoot: (root: number, views: View[]) => {
      this.roots.set(root, views);
      this.examineAll(views);
    },
    registerEventHandler: (handler: EventHandler) => {
      this.handler = handler;
    },
    measure: (_: View, tell: Tell) => tell(...box, 0, 0),
    measureInWindow: (_: View, tell: Tell) => tell(...box),
    measureLayout: (_: View, _from: View, _fail: Tell, tell: Tell) => tell(...box),
    getBoundingClientRect: () => box,
    dispatchCommand: (view: View, command: string, [region]: string[]) => {
      // The field is left after the app has done its work.
      if (command === "blur") this.soon(() => this.tell(view, "topBlur"));
      if (command !== "animateToRegion") return;
      this.regions.set(view.tag, JSON.parse(`${region}`));
      for (const event of ["topRegionChange", "topRegionChangeComplete"])
        this.tell(view, event, { region: this.regions.get(view.tag) });
    },
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 2 ** 28,
    unstable_getCurrentEventPriority: () => 2,
  });

  examineAll(views: View[]) {
    for (const view of views) {
      this.examine(view);
      this.nesting.examine(view);
    }
  }

  private examine(view: View, isInRow = false, parent?: View, scroller?: View) {
    if (this.examined.has(view)) return;
    this.examined.add(view);
    const { name, props, tag, children } = view;
    const source = name === "RCTImageView" && JSON.stringify(props.source ?? props.src);
    if (source && /svg/i.test(source)) this.report(`Image draws no SVG on Android: ${source.slice(0, 200)}`);
    // Without a scheme, an address is the name of one of the app's own pictures.
    for (const [, picture] of JSON.stringify(props).matchAll(/"uri":"([^":]+)"/g))
      if (!existsSync(`public/pictures/drawable-mdpi/${picture}.png`))
        this.report(`The phone has no picture ${picture}`);
    if (name === "RNCWebView" && /\.pdf$/i.test(props.newSource?.uri))
      this.report(`Android shows no documents: ${props.newSource.uri}`);
    if (name === "RNCWebView" && props.geolocationEnabled !== false)
      this.report(`A page learns where the phone is: ${props.newSource?.uri}`);
    if (props.fontStyle === "italic") this.report(`Android has no italic of ${props.fontFamily}`);
    if (props["aria-live"] && !props.accessibilityLiveRegion)
      this.report(`Android doesn't announce a ${name}`);
    if (name === "RNMapsMapView") this.examineMap(view);
    if (name === "RNMapsMarker" && children[0] && children[0].props.height !== props.height)
      this.report(`The map cuts off the marker "${props.title}", which isn't as high as what is in it`);
    if (name === "RNSScreen") this.examineScreen(view);
    this.examineControl(view);
    this.examineField(children);
    const isRow = name === "AndroidHorizontalScrollView";
    const canMove = isRow && Number(children[0]?.children.length) > 1;
    if (canMove && isInRow && !props.nestedScrollEnabled)
      this.report("Android gives each swipe to the pages around a row that isn't nestedScrollEnabled");
    const layout = frameOf(view, parent, scroller);
    const before = this.laidOut.get(tag);
    this.laidOut.set(tag, JSON.stringify(layout));
    if (props.onLayout && before !== this.laidOut.get(tag))
      this.afterDrawing(() => this.tell(view, "topLayout", { layout }));
    if (!before) {
      if (name === "RNCSafeAreaProvider")
        this.afterDrawing(() => this.tell(view, "topInsetsChange", { insets: INSETS, frame: FRAME }));
      if (name === "RNMapsMapView") this.afterDrawing(() => this.tell(view, "topMapReady"));
    }
    for (const child of children) this.examine(child, isInRow || isRow, view, parent);
  }

  private readonly drawn: (() => void)[] = [];

  /** Android tells the app all events of a drawing at once. */
  private afterDrawing(tell: () => void) {
    if (this.drawn.push(tell) === 1)
      this.soon(() => {
        for (const next of this.drawn.splice(0)) next();
      });
  }

  private examineControl(view: View) {
    const { name, props } = view;
    const { accessibilityLabel: label, accessibilityState, role = props.accessibilityRole } = props;
    if (name === "AndroidTextInput" && label)
      this.report(`Screen readers say the label "${label}" in place of what is typed: it takes \`named\``);
    if (!props.accessible || !CONTROLS.has(role)) return;
    if (!nameOf(view).trim()) this.report(`Screen readers have no name for a ${role}`);
    if (!props.onClick && !props.accessibilityActions)
      this.report(`Screen readers can't press the ${role} "${label}"`);
    if (accessibilityState?.busy !== undefined && !label)
      this.report(`Screen readers go on saying that a ${role} is busy, unless it has a label`);
  }

  /** Later views lie over earlier ones, even where a browser would show them otherwise. */
  private examineField(siblings: View[]) {
    const field = siblings.findIndex(({ name }) => name === "AndroidTextInput");
    const isBelow = ({ props, children: [control] }: View) =>
      props.position === "absolute" && control?.props.accessible && !control.props.zIndex;
    if (field > 0 && siblings.slice(0, field).some(isBelow))
      this.report("A text field takes the touches of the button that lies below it");
  }

  private examineMap({ tag, children }: View) {
    const layer = ({ props }: View) => (props.position === "static" ? 0 : (props.zIndex ?? 0));
    const parts = children.toSorted((one, other) => layer(one) - layer(other));
    const before = this.onMaps.get(tag) ?? [];
    this.onMaps.set(tag, parts);
    const isAmong = (some: View[]) => (part: View) => some.some((other) => other.tag === part.tag);
    const stayed = before.filter(isAmong(parts));
    // When another view is inserted before it.
    if (stayed.some((part, index) => parts[index]?.tag !== part.tag))
      this.report("The map forgets a part of it");

    const gone = before.filter((part) => !isAmong(parts)(part));
    const sameAs = (one: View) => (other: View) =>
      one.props.identifier === other.props.identifier && one.props.zIndex === other.props.zIndex;
    const again = parts.find(
      (part) => part.props.identifier && !isAmong(before)(part) && gone.some(sameAs(part)),
    );
    if (again) this.report(`The marker "${again.props.title}" blinks: it goes, and comes again`);

    for (const line of parts.filter(isLine))
      if (!this.firstPoints.has(line.tag)) this.firstPoints.set(line.tag, pointsOf(line));
  }

  /** Android removes a covered screen from its window. When it returns, its maps start again with all their parts. */
  private examineScreen(screen: View) {
    if (screen.props.activityState === 0) this.detached.add(screen.tag);
    else if (this.detached.delete(screen.tag))
      for (const map of within(screen, ({ name }) => name === "RNMapsMapView")) {
        this.soon(() => this.tell(map, "topMapReady"));
        this.soon(() => {
          const lines = this.onMaps.get(map.tag)?.filter(isLine) ?? [];
          if (lines.some((line) => this.firstPoints.get(line.tag) !== pointsOf(line)))
            this.report("A line on the map goes back to its first course");
        }, 500);
      }
  }

  private readonly closed = new Set<number>();

  readonly openToKeyboard = async (tag: number, isOpen: boolean) => {
    if (isOpen) this.closed.delete(tag);
    else this.closed.add(tag);
    return true;
  };

  /** Called after each action, since Android has no `inert`. */
  examineCovers() {
    const canBeFound = ({ name, props }: View) => name === "AndroidTextInput" || props.focusable;
    const look = (view: View) => {
      if (this.detached.has(view.tag)) return;
      const { importantForAccessibility, pointerEvents } = view.props;
      const isCovered = importantForAccessibility === "no-hide-descendants" && pointerEvents === "none";
      const isClosed = this.closed.has(view.tag);
      const [found] = isCovered === isClosed ? [] : within(view, canBeFound);
      if (found)
        this.report(`A keyboard ${isCovered ? "finds" : "doesn't find"} "${found.props.accessibilityLabel}"`);
      else if (!isClosed) view.children.forEach(look);
    };
    for (const views of this.roots.values()) views.forEach(look);
  }

  private readonly hidden = new Set<number>();

  /** Hides a view from the session recording. It's a fault if Android hasn't created that view. */
  readonly hide = (wanted: number, hidesTouches: boolean) => {
    if (!hidesTouches) this.report("The recording shows where something private is touched");
    this.hidden.add(wanted);
    for (const { name, props } of this.find(({ tag }) => tag === wanted)) {
      const isThere =
        name === "RCTView" ? props.collapsable === false || props.accessible : !/Virtual/.test(name);
      if (!isThere) this.report("The recording shows what is private: Android has no view for it");
    }
  };

  /** All texts, also those in fields. The session's `recording` leaves out what is hidden from it. */
  written(recording = false): string[] {
    const textsIn = ({ tag, props, children }: View): string[] =>
      (recording && this.hidden.has(tag)) || this.detached.has(tag)
        ? []
        : [props.text ?? "", props.defaultValue ?? "", ...children.flatMap(textsIn)];
    return [...this.roots.values()].flat().flatMap(textsIn).filter(Boolean);
  }

  /** The focus is in a field, so the keyboard is open. */
  isTyping = false;

  tell = (view: View, type: string, payload: object = {}) => {
    if (type === "topFocus" || type === "topBlur") this.isTyping = type === "topFocus";
    this.handler(view.handle, type, { target: view.tag, ...payload });
  };

  /** What a screen reader finds: a line for each of its stops. */
  get heard() {
    return heard([...this.roots.values()].flat());
  }

  /** Whether the map shows this place. It zooms out only as far as it may. */
  private isOnMap({ tag, props }: View, { latitude, longitude }: LatLng) {
    const region: Region = this.regions.get(tag) ?? props.initialRegion;
    const widest = (360 * FRAME.width) / 256 / 2 ** (props.minZoom ?? 0);
    const isNear = (distance: number, span: number) => Math.abs(distance) <= Math.min(span, widest) / 2;
    return (
      isNear(latitude - region.latitude, region.latitudeDelta) &&
      isNear(longitude - region.longitude, region.longitudeDelta)
    );
  }

  /** The views that the user can reach, the topmost last. */
  find = (test: (view: View) => boolean): View[] => this.reached(test);

  /** The views that the user sees without scrolling. */
  get inSight(): View[] {
    const isBeside = ({ tag }: View) => {
      const { x, y } = JSON.parse(this.laidOut.get(tag) ?? "{}");
      return x >= FRAME.width || y >= FRAME.height;
    };
    return this.reached(() => true, isBeside);
  }

  private reached(test: (view: View) => boolean, isBeside: typeof test = () => false): View[] {
    const found: View[] = [];
    const look = (view: View, parent?: View) => {
      const { importantForAccessibility, display, coordinate } = view.props;
      if (importantForAccessibility === "no-hide-descendants" || display === "none") return;
      if (isBeside(view) || (parent && coordinate && !this.isOnMap(parent, coordinate))) return;
      if (test(view)) found.push(view);
      for (const child of view.children) look(child, view);
    };
    for (const view of [...this.roots.values()].flat()) look(view);
    return found;
  }
}
