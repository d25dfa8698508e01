/** What these share would else come with every start. */
export { FamilyTab } from "./family/family-tab";
