export { SectionGrid } from "./grid";
export { SectionScreen } from "./screen";
export { PageShown, usePageShown } from "./shown";
export { SectionTitle } from "./title";
