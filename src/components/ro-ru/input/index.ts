export { BasicInput, type BasicInputProps } from "./BasicInput";
export { Container } from "./Container";
export { Input } from "./Input";
export { Prefix } from "./Prefix";
export { Suffix } from "./Suffix";
export { withBorder } from "./withBorder";
