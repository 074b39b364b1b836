export { API_VERSION, ajax } from "./ajax";
export { FailedRequestError } from "./FailedRequestError";
export { mergeHeaders } from "./mergeHeaders";
export { askForRepetition, askUntilAnswered, patience, pause, sendChange } from "./sendChange";
export { forgetSender, getSender, rememberSender } from "./sender";
