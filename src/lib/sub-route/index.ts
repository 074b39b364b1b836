export { SubRoute } from "./SubRoute";
