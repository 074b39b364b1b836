export { BasicInput } from "./BasicInput";
export { Container } from "./Container";
export { Input } from "./Input";
export { NumericInput, type NumericInputProps } from "./NumericInput";
export { Prefix } from "./Prefix";
export { type AmountRate, RateSelector } from "./RateSelector";
export { Suffix } from "./Suffix";
export { withBorder } from "./withBorder";
