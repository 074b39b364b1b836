export { fetchAhead } from "./fetchAhead";
export { fetchScreen } from "./fetchScreen";
