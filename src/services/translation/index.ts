export { translateList, translateTexts } from "./batch";
export { translateEncrypted } from "./translate";
