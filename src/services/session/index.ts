export { type EntryName, entries } from "./entries";
export { type CardInfo, isUnfinished, type PersonRecord } from "./person";
export * from "./pin";
export { getProfile, storeAcceptedPin } from "./profile";
export { sending } from "./sending";
export * from "./session";
export * from "./ticket";
