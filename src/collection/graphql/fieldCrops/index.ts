export {
  createFieldCrops,
  createMissingFieldCrops,
  declareYield,
  deleteFieldCrop,
  fieldCropRequests,
  updateFieldCrop,
  useFieldCropMutations,
} from "./fieldCropRequests";
export { CROP_YEARS, useCropYears } from "./hooks/useCropYears";
export { type NodeCrop, useFieldCrops } from "./hooks/useFieldCrops";
export { useFieldCropsByField } from "./hooks/useFieldCropsByField";
export { useYearFieldCrops } from "./hooks/useYearFieldCrops";
export { getFieldCrop } from "./queries/getFieldCrop";
export { getFieldCropCommodities } from "./queries/getFieldCropCommodities";
export { GET_FIELD_CROPS } from "./queries/getFieldCrops";
export { getFieldCropsWithYield } from "./queries/getFieldCropsWithYield";
export { getPlantedCropsForField } from "./queries/getPlantedCropsForField";
