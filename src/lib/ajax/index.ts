export { API_VERSION, ajax } from "./ajax";
export { forgetAnswers, takeAnswer } from "./askAhead";
export { explainFailure } from "./explainFailure";
export { FailedRequestError } from "./FailedRequestError";
export { fetchInPieces } from "./fetchInPieces";
export { fetchInTime, getLatestMoment } from "./fetchInTime";
export { isDeclined } from "./isDeclined";
export { isUnanswered } from "./isUnanswered";
export { mergeHeaders } from "./mergeHeaders";
export { readFieldFaults } from "./readFieldFaults";
export {
  askAboutChange,
  askForRepetition,
  askUntilAnswered,
  createChangeKey,
  demandUnchanged,
  nameChange,
  nameForm,
  patience,
  pause,
  sendChange,
} from "./sendChange";
export { forgetSender, getSender, nameSender, rememberSender, tellOfRefusal } from "./sender";
export { sendFile } from "./sendFile";
export { statusOf } from "./statusOf";
export { giveUpChange, settleGivenUp } from "./unansweredChanges";
export { untilGivenUp } from "./untilGivenUp";
