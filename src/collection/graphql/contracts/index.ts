export {
  useDeleteContract,
  useEditFuturesContract,
  useEditOptionsContract,
  withCreateCashContract,
  withDeleteScaleTicket,
  withEditFuturesContract,
} from "./connectors";
export { useCashContractPages } from "./hooks/useCashContractPages";
export {
  buildCashContractInput,
  buildFuturesContractInput,
  type CashContractRecord,
} from "./lib/contractInputs";
export {
  cashContractRequests,
  deleteContract,
  editFuturesContract,
  editOptionsContract,
  futuresContractRequests,
  optionsContractRequests,
  prepareCashContractRequests,
} from "./lib/contractRequests";
export { createPricelineRequests } from "./lib/pricelineRequests";
export { createScaleTicketRequests, deleteScaleTicket } from "./lib/scaleTicketRequests";
export { createPricelineLocation } from "./mutations/createPricelineLocation";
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
