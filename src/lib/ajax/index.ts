export { API_VERSION, ajax } from "./ajax";
export { forgetAnswers, takeAnswer } from "./askAhead";
export { FailedRequestError } from "./FailedRequestError";
export { fetchInPieces } from "./fetchInPieces";
export { fetchInTime } from "./fetchInTime";
export { isUnanswered } from "./isUnanswered";
export { mergeHeaders } from "./mergeHeaders";
export {
  askAboutChange,
  askForRepetition,
  askUntilAnswered,
  createChangeKey,
  giveUpChange,
  nameChange,
  patience,
  pause,
  sendChange,
  settleGivenUp,
} from "./sendChange";
export { getSender, nameSender, rememberSender, tellOfRefusal } from "./sender";
export { sendFile } from "./sendFile";
export { statusOf } from "./statusOf";
