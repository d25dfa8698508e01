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

/** Renames an element that the renderer wouldn't draw, so that its content shows. */
export function makeDrawable(element: Element) {
  const { attribs, name } = element;
  if (attribs.src) attribs.src = completed(attribs.src);
  if (blocks.includes(name)) element.name = "div";
  else if (inLine.includes(name) || !Object.hasOwn(defaultHTMLElementModels, name)) element.name = "span";
}
