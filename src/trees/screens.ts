export { default as PlantTree } from "./PlantTree";
export { default as PlantTreeAgreementsWrapper } from "./PlantTreeAgreementsWrapper";
export { default as PlantTreeItemView } from "./PlantTreeItemView";
