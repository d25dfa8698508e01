export { type InPage, PageContext, PageParts, useInPage, usePageShown } from "./in-page";
export { Soon } from "./soon";
