export { maskSecrets } from "./maskSecrets";
export { maskText } from "./maskText";
