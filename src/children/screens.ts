export { default as Children } from "./Children";
export { KindergartenPage } from "./pages";
