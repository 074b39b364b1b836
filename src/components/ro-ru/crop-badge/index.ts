export { CropBadge } from "./CropBadge";
export { wrapOccurrences } from "./wrapOccurrences";
