export {
  useDeleteContract,
  useEditFuturesContract,
  useEditOptionsContract,
} from "./hooks/contractHooks";
export { useCashContractPages } from "./hooks/useCashContractPages";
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
export { getContractBuyerNames } from "./queries/getContractBuyerNames";
export { getContractCommodities } from "./queries/getContractCommodities";
export { getContractUnderlyings } from "./queries/getContractUnderlyings";
export { getEditableContract } from "./queries/getEditableContract";
export { getPricelineLocations } from "./queries/getPricelineLocations";
export { getPricelines } from "./queries/getPricelines";
export { getScaleTicket } from "./queries/getScaleTicket";
export { listCashContracts } from "./queries/listCashContracts";
