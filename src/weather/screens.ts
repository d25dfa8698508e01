export { default as Pool } from "./Pool";
export { default as Weather } from "./Weather";
export { default as WeatherAirNotification } from "./WeatherAirNotification";
