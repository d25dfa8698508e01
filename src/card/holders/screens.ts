export { default as CardSubmitPerson } from "./apply/CardSubmitPerson";
export { default as CardSubmitRequest } from "./apply/CardSubmitRequest";
export { FamilyTab } from "./family/family-tab";
export { default as CardSubmitV2 } from "./renewal/CardSubmitV2";
export { default as PITSubmit } from "./taxes/PITSubmit";
