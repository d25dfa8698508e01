export { SheetScroll } from "./scroll";
export { Sheet } from "./sheet";
