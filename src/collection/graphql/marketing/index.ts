export {
  withAllMarketedCrops,
  withCreateCashContract,
  withCreateFuturesContract,
  withCreateMarketedCrop,
  withCreateOptionsContract,
  withCreateScaleTicket,
  withDeleteScaleTicket,
  withDismissPartialMarketedCrop,
  withEditCashContract,
  withEditFuturesContract,
  withEditMarketedCrop,
  withEditOptionsContract,
  withEditScaleTicket,
  withProductionCostEnums,
} from "./connectors";
export { ABBREVIATED_MARKETED_CROP_FRAGMENT } from "./fragments/AbbreviatedMarketedCrop";
export { BasicUnderlying } from "./fragments/BasicUnderlying";
export { BID_FRAGMENT } from "./fragments/Bid";
export { CASH_CONTRACT_FRAGMENT } from "./fragments/CashContract";
export { CASH_CONTRACT_SUMMARY_FRAGMENT } from "./fragments/CashContractSummary";
export { CONTRACT_LIST_SUMMARY_FRAGMENT } from "./fragments/ContractListSummary";
export { FUTURES_CONTRACT_FRAGMENT } from "./fragments/FuturesContract";
export { MARKETED_CROP_FRAGMENT } from "./fragments/MarketedCrop";
export { MARKETED_CROP_GOAL_FRAGMENT } from "./fragments/MarketedCropGoal";
export { MARKETING_CONFIG_FRAGMENT } from "./fragments/MarketingConfig";
export { OPTIONS_CONTRACT_FRAGMENT } from "./fragments/OptionsContract";
export { PRICE_SNAPSHOT_FRAGMENT } from "./fragments/PriceSnapshot";
export { PRODUCTION_STATS_FRAGMENT } from "./fragments/ProductionStats";
export { PROGRESS_FRAGMENT } from "./fragments/Progress";
export { PROGRESS_SECTION_FRAGMENT } from "./fragments/ProgressSection";
export { useAllMarketedCrops } from "./hooks/useAllMarketedCrops";
export { useContractHistory } from "./hooks/useContractHistory";
export { useContractMutations } from "./hooks/useContractMutations";
export { useFuturesContract } from "./hooks/useFuturesContract";
export { marketedCropRequests, useMarketedCropMutations } from "./hooks/useMarketedCropMutations";
export { useProductionCostEnums } from "./hooks/useProductionCostEnums";
export { useScaleTicketMutations } from "./hooks/useScaleTicketMutations";
export { CREATE_CASH_CONTRACT } from "./mutations/createCashContract";
export { CREATE_FUTURES_CONTRACT } from "./mutations/createFuturesContract";
export { CREATE_MARKETED_CROP } from "./mutations/createMarketedCrop";
export { CREATE_OPTIONS_CONTRACT } from "./mutations/createOptionsContract";
export { CREATE_SCALE_TICKET } from "./mutations/createScaleTicket";
export { DELETE_MARKETED_CROP } from "./mutations/deleteMarketedCrop";
export { DELETE_SCALE_TICKET } from "./mutations/deleteScaleTicket";
export { DISMISS_PARTIAL_MARKETED_CROP } from "./mutations/dismissPartialMarketedCrop";
export { EDIT_CASH_CONTRACT } from "./mutations/editCashContract";
export { EDIT_FUTURES_CONTRACT } from "./mutations/editFuturesContract";
export { EDIT_MARKETED_CROP } from "./mutations/editMarketedCrop";
export { EDIT_OPTIONS_CONTRACT } from "./mutations/editOptionsContract";
export { EDIT_SCALE_TICKET } from "./mutations/editScaleTicket";
export { SET_MARKETING_CONFIG } from "./mutations/setMarketingConfig";
export { GET_ALL_MARKETED_CROPS } from "./queries/getAllMarketedCrops";
export { CASH_CONTRACT } from "./queries/getCashContract";
export { CASH_CONTRACTS_SUMMARY } from "./queries/getCashContractsSummary";
export { CONTRACT_HISTORY_BY_COMMODITY } from "./queries/getContractHistory";
export { GET_DASHBOARD_MARKETED_CROPS } from "./queries/getDashboardMarketedCrops";
export { GET_FUTURES_CONTRACT } from "./queries/getFuturesContract";
export { FUTURES_CONTRACTS } from "./queries/getFuturesContracts";
export { GET_MARKETED_CROP } from "./queries/getMarketedCrop";
export { GET_MARKETED_CROPS_SUMMARY } from "./queries/getMarketedCropsSummary";
export { GET_MARKETING_CONFIG } from "./queries/getMarketingConfig";
export { OPTIONS_CONTRACTS } from "./queries/getOptionsContracts";
export { PRODUCTION_COST_ENUMS } from "./queries/getProductionCostEnums";
export { getUnderlyingForCropYear } from "./queries/getUnderlyingForCropYear";
