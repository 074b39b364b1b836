export { CropBadge } from "./CropBadge";
export { getOccurrencePattern, wrapOccurrences } from "./wrapOccurrences";
