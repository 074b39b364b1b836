export { API_VERSION, ajax } from "./ajax";
export { mergeHeaders } from "./mergeHeaders";
