export { default as Wastes } from "./Wastes";
