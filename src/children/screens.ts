/** What these share would else come with every start. */
export { default as Children } from "./kindergarten/Children";
export { default as Reservation } from "./visits/Reservation";
