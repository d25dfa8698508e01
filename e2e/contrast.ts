/**
 * The texts that are hard to read, except those on pictures: their contrast is below 2.5 : 1. It runs in the page, also for
 * screens that are covered by others.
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

  /** The colour behind the contents of an element; nothing if that is a picture. */
  const colourBehind = (element: Element | null): Colour | undefined => {
    if (!element) return [255, 255, 255];
    const laidUnder = [...element.children].filter(
      (child) => getComputedStyle(child).position === "absolute",
    );
    if ([element, ...laidUnder.flatMap((one) => [one, ...one.querySelectorAll("*")])].some(isPicture)) return;
    const { backgroundColor, backgroundImage } = getComputedStyle(element);
    const own = colourIn(backgroundImage === "none" ? backgroundColor : backgroundImage);
    if ((own[3] ?? 1) === 1) return own;
    const below = colourBehind(element.parentElement);
    return below && paint(own, below);
  };

  const faint = new Set<string>();
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const { parentElement: element, textContent } = texts.currentNode;
    const background =
      textContent?.trim() && !element?.closest("script, style, noscript, svg") && colourBehind(element);
    if (!element || !background) continue;
    const { color } = getComputedStyle(element);
    const [one, other] = [luminance(paint(colourIn(color), background)), luminance(background)];
    if ((Math.max(one, other) + 0.05) / (Math.min(one, other) + 0.05) < LEAST)
      faint.add(`${textContent?.slice(0, 40)}: ${color} on ${background.map(Math.round)}`);
  }
  return [...faint];
}
