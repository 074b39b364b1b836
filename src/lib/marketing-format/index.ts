export { dollarFormat } from "./dollarFormat";
