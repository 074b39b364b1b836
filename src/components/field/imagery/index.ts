export { BlankSlate } from "./BlankSlate";
