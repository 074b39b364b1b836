export { Collection } from "./Collection";
export { Model } from "./Model";
export { View } from "./View";
export { rules } from "./validation/rules";
