export { translateTexts } from "./batch";
export { translateEncrypted } from "./translate";
