export { BaseProgressBar } from "./BaseProgressBar";
export { Disclaimer } from "./Disclaimer";
export { IndependentProgressBar } from "./IndependentProgressBar";
