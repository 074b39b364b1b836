export { cacheConfig, defaultCache } from "./defaultCache";
export { showAtOnce } from "./showAtOnce";
