import type { View } from "./view";

const isHidden = ({ props }: View) =>
  props.importantForAccessibility === "no-hide-descendants" || props.display === "none";

/** A label counts for all that is in a view. What is a stop of its own in there isn't said along with it. */
export function nameOf({ props, children }: View): string {
  if (props.accessibilityLabel) return props.accessibilityLabel;
  const parts = children
    .filter((child) => !isHidden(child) && !child.props.accessible)
    .map((child) => child.props.text ?? nameOf(child));
  return [props.placeholder, props.title, ...parts].filter(Boolean).join(" ");
}

const states = ["checked", "selected", "expanded", "disabled", "busy"];

/** What Android's screen reader says of the views, in its order: a line for each of its stops. */
export function heard(views: readonly View[]): string[] {
  return views.flatMap((view) => {
    if (isHidden(view)) return [];
    const { name, props, children } = view;
    const isStop = props.accessible || /Paragraph|^RCTText$|TextInput|Marker$|Slider|Switch/.test(name);
    if (!isStop) return heard(children);
    const { role = props.accessibilityRole, accessibilityState: state = {} } = props;
    const said = states.filter((key) => state[key] !== undefined && state[key] !== null);
    const about = [
      role ?? (name === "RCTText" || name === "RCTView" ? undefined : name),
      props.text,
      props.accessibilityValue?.text,
      ...said.map((key) => (state[key] ? key : `not ${key}`)),
    ].filter(Boolean);
    const line = `${nameOf(view)}${about.length > 0 ? ` [${about.join(", ")}]` : ""}`;
    const inner = children.filter((child) => !isHidden(child)).flatMap((child) => stopsIn(child));
    return [line, ...inner];
  });
}

const stopsIn = (view: View): string[] =>
  isHidden(view) ? [] : view.props.accessible ? heard([view]) : view.children.flatMap(stopsIn);
