export {
  withAllMarketedCrops,
  withCreateMarketedCrop,
  withDismissPartialMarketedCrop,
  withEditMarketedCrop,
  withProductionCostEnums,
} from "./connectors";
export { useAllMarketedCrops } from "./hooks/useAllMarketedCrops";
export { useContractHistory } from "./hooks/useContractHistory";
export { useFuturesContract } from "./hooks/useFuturesContract";
export { useProductionCostEnums } from "./hooks/useProductionCostEnums";
export {
  deleteMarketedCrop,
  dismissPartialMarketedCrop,
  marketedCropRequests,
} from "./marketedCropRequests";
export { SET_MARKETING_CONFIG } from "./mutations/setMarketingConfig";
export { GET_ALL_MARKETED_CROPS } from "./queries/getAllMarketedCrops";
export { GET_DASHBOARD_MARKETED_CROPS } from "./queries/getDashboardMarketedCrops";
export { GET_MARKETED_CROP } from "./queries/getMarketedCrop";
export { GET_MARKETED_CROPS_SUMMARY } from "./queries/getMarketedCropsSummary";
export { GET_MARKETING_CONFIG } from "./queries/getMarketingConfig";
export { getUnderlyingForCropYear } from "./queries/getUnderlyingForCropYear";
