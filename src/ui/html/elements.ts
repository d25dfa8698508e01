import {
  defaultHTMLElementModels,
  type Element,
  isDomElement,
  isDomText,
  type Node,
} from "@native-html/render";
import { completed } from "./address";

const childrenOf = (node: Node) => ("children" in node ? (node.children as Node[]) : []);

export const textOf = (node: Node | null | undefined): string =>
  !node ? "" : isDomText(node) ? node.data : childrenOf(node).map(textOf).join("");

export const elementsIn = (node: Node, name: string): Element[] =>
  isDomElement(node) && node.name === name
    ? [node]
    : childrenOf(node).flatMap((child) => elementsIn(child, name));

/** Blocks of text that the renderer doesn't know or doesn't draw. */
const blocks = ["center", "caption", "details", "summary", "fieldset", "legend", "form", "dialog"];
const inLine = ["button", "label", "output"];

/** A link that leads to no page: a script of the city's site enlarges its picture. */
const NO_PAGE = /^(#|javascript:)|\.(jpe?g|png|gif|webp)([?#]|$)/i;

/** Renames an element that the renderer wouldn't draw, so that its content shows. */
export function makeDrawable(element: Element) {
  const { attribs, name } = element;
  if (attribs.src) attribs.src = completed(attribs.src);
  // The gallery enlarges the picture. A link around it would have no name for screen readers.
  if (NO_PAGE.test(attribs.href ?? "") && !textOf(element).trim()) delete attribs.href;
  if (blocks.includes(name)) element.name = "div";
  else if (inLine.includes(name) || !Object.hasOwn(defaultHTMLElementModels, name)) element.name = "span";
}
