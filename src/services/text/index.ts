export * from "./entries";
export * from "./html";
export * from "./messages";
export * from "./offered";
export * from "./words";
