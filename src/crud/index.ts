export { Crud } from "./Crud";
