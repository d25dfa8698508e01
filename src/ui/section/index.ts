export { SectionGrid } from "./grid";
export { Section, type SectionPage, type SectionParameters } from "./section";
export { SectionTitle } from "./title";
