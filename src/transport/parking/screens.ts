export { default as Parking } from "./Parking";
export { default as ParkingPlaces } from "./parking-places";
