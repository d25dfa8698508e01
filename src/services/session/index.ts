export { type CardInfo, isUnfinished, type PersonRecord, personFields, readPerson } from "./person";
export * from "./pin";
export { getProfile, storeAcceptedPin } from "./profile";
export { type Purpose, type Sent, sending, titleFor, unconfirmed } from "./sending";
export * from "./session";
export * from "./ticket";
