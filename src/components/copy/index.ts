export { ContractStatusCopy } from "./ContractStatusCopy";
export { ContractSubtypeCopy } from "./ContractSubtypeCopy";
export { FullPageOverlay } from "./FullPageOverlay";
