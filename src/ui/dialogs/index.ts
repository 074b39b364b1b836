export { alert } from "./alert";
export { confirm } from "./confirm";
