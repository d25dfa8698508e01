export { askBeforeOpening } from "./ask";
export { EmbeddedVideo } from "./embedded-video";
export type { HtmlHost } from "./host";
export { HtmlRenderer } from "./renderer";
