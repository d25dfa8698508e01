export { default as Reservation } from "./Reservation";
