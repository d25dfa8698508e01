export { named } from "./named";
export type { FormText } from "./text";
export { TextField } from "./text-field";
