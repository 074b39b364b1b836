export { EditableBaseContract } from "./fragments/EditableBaseContract";
export { EditableFuturesContract } from "./fragments/EditableFuturesContract";
export { EditableOptionsContract } from "./fragments/EditableOptionsContract";
export { LegacyEditableCashContract } from "./fragments/LegacyEditableCashContract";
export { MinimalCashContract } from "./fragments/MinimalCashContract";
export { Priceline } from "./fragments/Priceline";
export { PricelineLocation } from "./fragments/PricelineLocation";
export { ScaleTicket } from "./fragments/ScaleTicket";
export {
  useCreateCashContract,
  useDeleteContract,
  useEditCashContract,
  useEditFuturesContract,
  useEditOptionsContract,
} from "./hooks/contractHooks";
export { useCashContractPages } from "./hooks/useCashContractPages";
export {
  buildCashContractInput,
  buildFuturesContractInput,
  buildOptionsContractInput,
  type CashContractRecord,
} from "./lib/contractInputs";
export {
  cashContractRequests,
  createPricelineRequests,
  createScaleTicketRequests,
  futuresContractRequests,
  optionsContractRequests,
} from "./lib/contractRequests";
export { createPriceline } from "./mutations/createPriceline";
export { createPricelineLocation } from "./mutations/createPricelineLocation";
export { deleteContract } from "./mutations/deleteContract";
export { updatePriceline } from "./mutations/updatePriceline";
export { getCashContractDetails } from "./queries/getCashContractDetails";
export { getContractBuyerNames } from "./queries/getContractBuyerNames";
export { getContractCommodities } from "./queries/getContractCommodities";
export { getContractUnderlyings } from "./queries/getContractUnderlyings";
export { getEditableContract } from "./queries/getEditableContract";
export { getPricelineLocations } from "./queries/getPricelineLocations";
export { getPricelines } from "./queries/getPricelines";
export { getScaleTicket } from "./queries/getScaleTicket";
export { listCashContracts } from "./queries/listCashContracts";
