export { SectionGrid } from "./grid";
export { Section, type SectionPage } from "./section";
export { SectionTitle } from "./title";
