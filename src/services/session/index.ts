export type { PersonRecord } from "./person";
export * from "./pin";
export { getProfile, setPin } from "./profile";
export * from "./session";
export type { JTRTicket } from "./ticket";
