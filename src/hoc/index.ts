export { connectFeatures, type FeatureTest } from "./connectFeatures";
export type { CropFormOptions, ExistingCrop } from "./crop/CropRequest";
export { type CropMutation, withCropMutation } from "./crop/withCropMutation";
