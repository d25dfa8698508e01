export { named } from "./named";
export type { TextFieldHandle } from "./text";
export { TextField } from "./text-field";
