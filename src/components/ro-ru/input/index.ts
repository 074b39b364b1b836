export { BasicInput } from "./BasicInput";
export { Input } from "./Input";
export { NumericInput, type NumericInputProps } from "./NumericInput";
export { type AmountRate, RateSelector } from "./RateSelector";
