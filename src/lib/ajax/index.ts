export { API_VERSION, ajax } from "./ajax";
export { FailedRequestError } from "./FailedRequestError";
export { mergeHeaders } from "./mergeHeaders";
