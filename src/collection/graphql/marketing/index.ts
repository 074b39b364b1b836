export {
  withAllMarketedCrops,
  withCreateCashContract,
  withCreateMarketedCrop,
  withDeleteScaleTicket,
  withDismissPartialMarketedCrop,
  withEditFuturesContract,
  withEditMarketedCrop,
  withProductionCostEnums,
} from "./connectors";
export { useAllMarketedCrops } from "./hooks/useAllMarketedCrops";
export { useContractHistory } from "./hooks/useContractHistory";
export { useContractMutations } from "./hooks/useContractMutations";
export { useFuturesContract } from "./hooks/useFuturesContract";
export { marketedCropRequests, useMarketedCropMutations } from "./hooks/useMarketedCropMutations";
export { useProductionCostEnums } from "./hooks/useProductionCostEnums";
export { useScaleTicketMutations } from "./hooks/useScaleTicketMutations";
export { EDIT_OPTIONS_CONTRACT } from "./mutations/editOptionsContract";
export { SET_MARKETING_CONFIG } from "./mutations/setMarketingConfig";
export { GET_ALL_MARKETED_CROPS } from "./queries/getAllMarketedCrops";
export { CASH_CONTRACT } from "./queries/getCashContract";
export { CASH_CONTRACTS_SUMMARY } from "./queries/getCashContractsSummary";
export { GET_DASHBOARD_MARKETED_CROPS } from "./queries/getDashboardMarketedCrops";
export { FUTURES_CONTRACTS } from "./queries/getFuturesContracts";
export { GET_MARKETED_CROP } from "./queries/getMarketedCrop";
export { GET_MARKETED_CROPS_SUMMARY } from "./queries/getMarketedCropsSummary";
export { GET_MARKETING_CONFIG } from "./queries/getMarketingConfig";
export { OPTIONS_CONTRACTS } from "./queries/getOptionsContracts";
export { getUnderlyingForCropYear } from "./queries/getUnderlyingForCropYear";
