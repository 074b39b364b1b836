export { createInstance } from "./createInstance";
export { storage } from "./storage";
