export { AutoComplete } from "./AutoComplete";
