export { loadFieldsIndexQueries } from "./loadFieldsIndexQueries";
export { prefetch } from "./prefetch";
