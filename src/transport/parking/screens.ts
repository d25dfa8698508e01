/** What these share would else come with every start. */
export { default as Parking } from "./Parking";
export { default as ParkingPlaces } from "./parking-places";
