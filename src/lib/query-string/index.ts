export { parse, type QueryParams, type QueryValue } from "./parse";
export { stringify } from "./stringify";
