export { type SectionCell, SectionGrid } from "./grid";
export { SectionScreen } from "./screen";
export { usePageShown } from "./shown";
export { SectionTitle } from "./title";
