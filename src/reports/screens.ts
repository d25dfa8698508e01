export { Fillings, FillingsMap } from "./Fillings";
export { default as FillingsAdd } from "./FillingsAdd";
export { default as FillingsView } from "./FillingsView";
export { default as TestMapMarkers } from "./TestMapMarkers";
