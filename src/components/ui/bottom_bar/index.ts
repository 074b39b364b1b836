export { BottomBar } from "./BottomBar";
