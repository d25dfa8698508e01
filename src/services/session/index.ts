export type { PersonRecord } from "./person";
export { personRequest, Session } from "./session";
export * from "./ticket";
