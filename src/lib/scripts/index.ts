export { fetchAhead } from "./fetchAhead";
