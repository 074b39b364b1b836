export { connectFeatures, type FeatureTest } from "./connectFeatures";
export { withCropMutation } from "./withCropMutation";
