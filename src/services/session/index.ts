export type { CardInfo, PersonRecord } from "./person";
export { personRequest, Session } from "./session";
export {
  ClearJTRQRCache,
  cacheJTRTicketQR,
  getCachedJTRTicketQR,
  getCachedJTRTicketQRDate,
  getCachedJTRTicketQRDateTo,
  getCachedJTRTicketQRInfo,
  getCachedJTRTicketQRInfos,
  type JTRTicket,
  tryCacheJTRTicketQR,
} from "./ticket";
