export { formEncoded, type Reply, RequestFailure } from "./client";
export {
  httpDelete,
  httpGet,
  httpPost,
  httpRequest,
  httpRequestChecked,
  httpRequestWhenOnline,
  type RequestOptions,
  renameDebugParam,
  sleep,
} from "./layer";
export { isEndedSession, type Result, readSafely, replyData } from "./result";
