export { askBeforeOpening } from "./ask";
export { EmbeddedVideo } from "./embedded-video";
export { HtmlRenderer } from "./renderer";
