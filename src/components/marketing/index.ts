export { Disclaimer } from "./Disclaimer";
