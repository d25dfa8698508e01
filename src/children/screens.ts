export { default as Children } from "./kindergarten/Children";
export { KindergartenPage } from "./kindergarten/pages";
export { default as Reservation } from "./visits/Reservation";
