import type { View } from "./view";

const LISTENERS = /^on(Pointer|Click|MoveShould|StartShould|Responder|ShouldBlock|Touch)/;

/**
 * Whether Android nests a view's children in it. If not, they are moved up into the nearest view that has children. The
 * rule is that of React Native's `ViewShadowNode.cpp`.
 */
function holdsChildren({ name, props }: View): boolean {
  if (name !== "RCTView") return true;
  return (
    props.collapsable === false ||
    ["none", "box-only"].includes(props.pointerEvents) ||
    Boolean(props.nativeID || props.accessible || props.removeClippedSubviews || props.elevation) ||
    Boolean(props.accessibilityElementsHidden || props.accessibilityViewIsModal) ||
    (props.importantForAccessibility ?? "auto") !== "auto" ||
    (props.opacity ?? 1) !== 1 ||
    props.transform?.length > 0 ||
    Boolean(props.shadowColor || props.filter?.length) ||
    ((props.zIndex ?? undefined) !== undefined && props.position !== "static") ||
    props.display === "none" ||
    ["hidden", "scroll"].includes(props.overflow) ||
    Object.keys(props).some((key) => LISTENERS.test(key) && props[key])
  );
}

/** They start again when they are taken out of the window: a map flashes, a field loses the keyboard. */
const SENSITIVE =
  /^(RNMapsMapView|AndroidTextInput|RNCWebView|ViewManagerAdapter_ExpoVideo\w*|RNSScreen\w*)$/;

/**
 * Notices when a property of one view makes Android nest others anew: it takes them out of the window then, and puts them
 * back.
 */
export class Nesting {
  /** The native views around a view, when it was last drawn. */
  private readonly around = new Map<number, string>();
  private readonly examined = new WeakMap<View, string>();

  constructor(private readonly report: (fault: string) => void) {}

  /** `isReported`: what is around this view has moved, and this view with it. */
  examine(view: View, path = "", isReported = false) {
    // A view that has changed, or has something changed in it, is a new object.
    if (this.examined.get(view) === path) return;
    this.examined.set(view, path);
    const { tag, name, props, children } = view;
    const isSensitive = SENSITIVE.test(name);
    const hasMoved = isSensitive && (this.around.get(tag) ?? path) !== path;
    if (isSensitive) this.around.set(tag, path);
    if (hasMoved && !isReported) {
      const label = props.accessibilityLabel ?? props.placeholder ?? "";
      this.report(`Android takes ${name} "${label}" out of its window and puts it back`);
    }
    const inner = holdsChildren(view) ? `${path}/${tag}` : path;
    for (const child of children) this.examine(child, inner, isReported || hasMoved);
  }
}
