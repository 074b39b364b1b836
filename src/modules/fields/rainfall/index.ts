export { RainfallHistogram } from "./RainfallHistogram";
export { RainfallSummary } from "./RainfallSummary";
