export { type EntryName, entries } from "./entries";
export { type CardInfo, isUnfinished, type PersonRecord } from "./person";
export * from "./pin";
export { getProfile, holdPin } from "./profile";
export * from "./session";
export * from "./ticket";
