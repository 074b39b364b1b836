export { cacheConfig, defaultCache } from "./defaultCache";
