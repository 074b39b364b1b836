export { startMonitoring } from "./startMonitoring";
