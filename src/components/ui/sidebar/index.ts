export { type FilterState, Sidebar } from "./Sidebar";
