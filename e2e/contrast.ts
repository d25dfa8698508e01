/**
 * The texts in sight that are hard to read: their contrast is below 2.5 : 1. Those on a picture, or on a layer such as a
 * button's, aren't looked at. It runs in the page.
 */
export function faintTexts(): string[] {
  const LEAST = 2.5;
  type Colour = number[];
  const colourIn = (css: string): Colour =>
    /rgba?\(([^)]+)/.exec(css)?.[1]?.split(",").map(Number) ?? [0, 0, 0, 0];
  const paint = ([red = 0, green = 0, blue = 0, alpha = 1]: Colour, below: Colour): Colour =>
    [red, green, blue].map((part, place) => part * alpha + (below[place] ?? 0) * (1 - alpha));
  const luminance = (colour: Colour) => {
    const parts = colour.map((part) =>
      part / 255 <= 0.04 ? part / 3294 : ((part / 255 + 0.055) / 1.055) ** 2.4,
    );
    return 0.2126 * (parts[0] ?? 0) + 0.7152 * (parts[1] ?? 0) + 0.0722 * (parts[2] ?? 0);
  };
  const isPicture = (element: Element) =>
    element.matches("img, svg, canvas") || getComputedStyle(element).backgroundImage.includes("url(");

  const meets = (one: DOMRect, other: DOMRect) =>
    one.left < other.right && other.left < one.right && one.top < other.bottom && other.top < one.bottom;

  const colourOf = (element: Element) => {
    const { backgroundColor, backgroundImage } = getComputedStyle(element);
    return colourIn(backgroundImage === "none" ? backgroundColor : backgroundImage);
  };
  const isPainted = (element: Element) => isPicture(element) || colourOf(element)[3] !== 0;

  /** The colour behind a text in an element; nothing if that is a picture or a layer. */
  const colourBehind = (text: Element, element: Element | null): Colour | undefined => {
    if (!element) return [255, 255, 255];
    const place = text.getBoundingClientRect();
    const isLayer = [...element.children]
      .filter((child) => getComputedStyle(child).position === "absolute" && !child.contains(text))
      .flatMap((one) => [one, ...one.querySelectorAll("*")])
      .some((one) => meets(place, one.getBoundingClientRect()) && isPainted(one));
    if (isLayer || isPicture(element)) return;
    const own = colourOf(element);
    if ((own[3] ?? 1) === 1) return own;
    const below = colourBehind(text, element.parentElement);
    return below && paint(own, below);
  };

  const faint = new Set<string>();
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const { parentElement: element, textContent } = texts.currentNode;
    if (!element?.checkVisibility() || !textContent?.trim() || element.closest("svg")) continue;
    const background = colourBehind(element, element);
    if (!background) continue;
    const { color } = getComputedStyle(element);
    // It is there for screen readers alone.
    if (colourIn(color)[3] === 0) continue;
    const [one, other] = [luminance(paint(colourIn(color), background)), luminance(background)];
    if ((Math.max(one, other) + 0.05) / (Math.min(one, other) + 0.05) < LEAST)
      faint.add(`${textContent?.slice(0, 40)}: ${color} on ${background.map(Math.round)}`);
  }
  return [...faint];
}
