export { formEncoded, type Reply } from "./client";
export { RequestFailure, readSafely, type Why } from "./failure";
export { type HttpRequest, httpRequest, type RefusalIn, type RequestOptions, sleep } from "./layer";
