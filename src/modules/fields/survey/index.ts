export { Survey } from "./Survey";
