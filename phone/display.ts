/** One of the phone's own views. */
export interface View {
  tag: number;
  name: string;
  // biome-ignore lint/suspicious/noExplicitAny: each kind of view has its own
  props: Record<string, any>;
  /** By this the renderer knows whom an event concerns. */
  handle: unknown;
  children: View[];
}

type Tell = (...numbers: number[]) => void;
type EventHandler = (handle: unknown, type: string, payload: object) => void;

export const FRAME = { x: 0, y: 0, width: 392, height: 850 };
const INSETS = { top: 24, right: 0, bottom: 48, left: 0 };
const box = Object.values(FRAME);
const CONTROLS = new Set("button checkbox combobox link option radio switch tab".split(" "));

/** Whatever else native code is asked for is done without a word. */
export const quietly = <Native extends object>(native: Native): Native =>
  new Proxy(native, { get: (own, name) => Reflect.get(own, name) ?? (() => undefined) });

const childless = (view: View, changes?: View["props"]): View => ({
  ...view,
  props: { ...view.props, ...changes },
  children: [],
});

/** Takes the place of Android's views: the toolkit's renderer builds a plain tree, which is examined as it grows. */
export class Display {
  private readonly roots = new Map<number, View[]>();
  private readonly examined = new WeakSet<View>();
  private readonly laidOut = new Set<number>();
  private readonly onMaps = new Map<number, number[]>();
  private handler: EventHandler = () => {};

  constructor(
    private readonly soon: (run: () => void) => void,
    private readonly report: (fault: string) => void,
  ) {}

  /** What the renderer calls, under the names that it knows. All that is measured fills the screen. */
  readonly renderer = quietly({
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
      for (const view of views) this.examine(view);
    },
    registerEventHandler: (handler: EventHandler) => {
      this.handler = handler;
    },
    measure: (_: View, tell: Tell) => tell(...box, 0, 0),
    measureInWindow: (_: View, tell: Tell) => tell(...box),
    measureLayout: (_: View, _from: View, _fail: Tell, tell: Tell) => tell(...box),
    getBoundingClientRect: () => box,
    dispatchCommand: (view: View, command: string, [region]: string[]) => {
      if (command === "blur") this.tell(view, "topBlur");
      if (command === "animateToRegion")
        for (const event of ["topRegionChange", "topRegionChangeComplete"])
          this.tell(view, event, { region: JSON.parse(`${region}`) });
    },
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 2 ** 28,
    unstable_getCurrentEventPriority: () => 2,
  });

  private examine(view: View, isInRow = false) {
    if (this.examined.has(view)) return;
    this.examined.add(view);
    const { name, props, tag, children } = view;
    const source = name === "RCTImageView" && JSON.stringify(props.source ?? props.src);
    if (source && /svg/i.test(source)) this.report(`Image draws no SVG on Android: ${source.slice(0, 200)}`);
    if (name === "RNCWebView" && /\.pdf$/i.test(props.newSource?.uri))
      this.report(`Android saves the document in place of showing it: ${props.newSource.uri}`);
    if (props.fontStyle === "italic") this.report(`Android has no italic of ${props.fontFamily}`);
    if (props["aria-live"] && !props.accessibilityLiveRegion)
      this.report(`Android doesn't announce a ${name}`);
    if (name === "RNMapsMapView") this.examineMap(view);
    this.examineControl(view);
    this.examineField(children);
    const isRow = name === "AndroidHorizontalScrollView";
    const canMove = isRow && Number(children[0]?.children.length) > 1;
    if (canMove && isInRow && !props.nestedScrollEnabled)
      this.report("Android gives each swipe to the pages around a row that isn't nestedScrollEnabled");
    if (!this.laidOut.has(tag)) {
      this.laidOut.add(tag);
      if (props.onLayout) this.soon(() => this.tell(view, "topLayout", { layout: FRAME }));
      if (name === "RNCSafeAreaProvider")
        this.soon(() => this.tell(view, "topInsetsChange", { insets: INSETS, frame: FRAME }));
      if (name === "RNMapsMapView") this.soon(() => this.tell(view, "topMapReady"));
    }
    for (const child of children) this.examine(child, isInRow || isRow);
  }

  private examineControl({ name, props }: View) {
    const { accessibilityLabel: label, accessibilityState, role = props.accessibilityRole } = props;
    if (name === "AndroidTextInput" && label)
      this.report(`Screen readers say the label "${label}" in place of what is typed: it takes \`named\``);
    if (!props.accessible || !CONTROLS.has(role)) return;
    if (!props.onClick && !props.accessibilityActions)
      this.report(`Screen readers can't press the ${role} "${label}"`);
    if (accessibilityState?.busy !== undefined && !label)
      this.report(`Screen readers go on saying that a ${role} is busy, unless it has a label`);
  }

  /** The later of two views lies over the earlier one, also where a browser shows it otherwise. */
  private examineField(siblings: View[]) {
    const field = siblings.findIndex(({ name }) => name === "AndroidTextInput");
    const isBelow = ({ props, children: [control] }: View) =>
      props.position === "absolute" && control?.props.accessible && !control.props.zIndex;
    if (field > 0 && siblings.slice(0, field).some(isBelow))
      this.report("A text field takes the touches of the button that lies below it");
  }

  /** The phone's map forgets a part of it when another one is put before it. */
  private examineMap({ tag, children }: View) {
    const layer = ({ props }: View) => (props.position === "static" ? 0 : (props.zIndex ?? 0));
    const parts = children.toSorted((one, other) => layer(one) - layer(other)).map((part) => part.tag);
    const stayed = this.onMaps.get(tag)?.filter((part) => parts.includes(part)) ?? [];
    if (stayed.some((part, index) => parts[index] !== part)) this.report("The map forgets a part of it");
    this.onMaps.set(tag, parts);
  }

  /** The recording of the session leaves this view out, if Android has made one. */
  readonly hide = (wanted: number) => {
    for (const { name, props } of this.find(({ tag }) => tag === wanted)) {
      const isThere =
        name === "RCTView" ? props.collapsable === false || props.accessible : !/Virtual/.test(name);
      if (!isThere) this.report("The recording shows what is private: Android has no view for it");
    }
  };

  /** Somebody types into a field: the keyboard is open. */
  isTyping = false;

  tell = (view: View, type: string, payload: object = {}) => {
    if (type === "topFocus" || type === "topBlur") this.isTyping = type === "topFocus";
    this.handler(view.handle, type, { target: view.tag, ...payload });
  };

  /** Those that a person can reach, the topmost last. */
  find(test: (view: View) => boolean): View[] {
    const found: View[] = [];
    const look = (view: View) => {
      const { importantForAccessibility, display } = view.props;
      if (importantForAccessibility === "no-hide-descendants" || display === "none") return;
      if (test(view)) found.push(view);
      view.children.forEach(look);
    };
    for (const views of this.roots.values()) views.forEach(look);
    return found;
  }
}
