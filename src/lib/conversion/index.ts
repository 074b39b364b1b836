export { Convert, type GrainUnit } from "./Convert";
