export { API_VERSION, ajax } from "./ajax";
export { FailedRequestError } from "./FailedRequestError";
export { fetchInPieces } from "./fetchInPieces";
export { fetchInTime } from "./fetchInTime";
export { mergeHeaders } from "./mergeHeaders";
export {
  askForRepetition,
  askUntilAnswered,
  createChangeKey,
  nameChange,
  patience,
  pause,
  sendChange,
} from "./sendChange";
export { getSender, nameSender, rememberSender, tellOfRefusal } from "./sender";
