export { History } from "./History";
export { optionallyReplaceState } from "./optionallyReplaceState";
export { translateUrl } from "./translateUrl";
