export { connectFeatures, type FeatureTest } from "./connectFeatures";
