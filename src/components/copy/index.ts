export { ContractStatusCopy } from "./ContractStatusCopy";
export { ContractSubtypeCopy } from "./ContractSubtypeCopy";
export { EnumCopy } from "./EnumCopy";
export { FullPageOverlay } from "./FullPageOverlay";
