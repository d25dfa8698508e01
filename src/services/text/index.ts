export * from "./entries";
export * from "./html";
export * from "./messages";
export * from "./words";
