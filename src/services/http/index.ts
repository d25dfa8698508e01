export { formEncoded, type Reply } from "./client";
export { RequestFailure, type Why } from "./failure";
export {
  type HttpRequest,
  httpRequest,
  type RefusalIn,
  type RequestOptions,
  sleep,
  type WithChanges,
} from "./layer";
