export { FieldIcon } from "./icon";
export type { TextFieldHandle } from "./text";
export { TextField } from "./text-field";
