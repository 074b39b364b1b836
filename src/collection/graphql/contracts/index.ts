export {
  withCreateCashContract,
  withDeleteScaleTicket,
  withEditFuturesContract,
} from "./connectors";
export {
  useDeleteContract,
  useEditFuturesContract,
  useEditOptionsContract,
} from "./hooks/contractHooks";
export { useCashContractPages } from "./hooks/useCashContractPages";
export { useContractMutations } from "./hooks/useContractMutations";
export { useScaleTicketMutations } from "./hooks/useScaleTicketMutations";
export {
  buildCashContractInput,
  buildFuturesContractInput,
  type CashContractRecord,
} from "./lib/contractInputs";
export {
  cashContractRequests,
  createPricelineRequests,
  createScaleTicketRequests,
  futuresContractRequests,
  optionsContractRequests,
  prepareCashContractRequests,
} from "./lib/contractRequests";
export { createPricelineLocation } from "./mutations/createPricelineLocation";
export { EDIT_OPTIONS_CONTRACT } from "./mutations/editOptionsContract";
export { CASH_CONTRACT } from "./queries/getCashContract";
export { CASH_CONTRACTS_SUMMARY } from "./queries/getCashContractsSummary";
export { getContractBuyerNames } from "./queries/getContractBuyerNames";
export { getContractCommodities } from "./queries/getContractCommodities";
export { getContractUnderlyings } from "./queries/getContractUnderlyings";
export { getEditableContract } from "./queries/getEditableContract";
export { FUTURES_CONTRACTS } from "./queries/getFuturesContracts";
export { OPTIONS_CONTRACTS } from "./queries/getOptionsContracts";
export { getPricelineLocations } from "./queries/getPricelineLocations";
export { getPricelines } from "./queries/getPricelines";
export { getScaleTicket } from "./queries/getScaleTicket";
export { listCashContracts } from "./queries/listCashContracts";
