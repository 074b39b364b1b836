export { cashContractFields } from "./cashContractFields";
export { ContractBuyerDropdown } from "./chooser/ContractBuyerDropdown";
export { ContractCommodityDropdown } from "./chooser/ContractCommodityDropdown";
export { ContractMarketedCropDropdown } from "./chooser/ContractMarketedCropDropdown";
export { ContractStatusDropdown } from "./chooser/ContractStatusDropdown";
export { ContractSubtypeDropdown } from "./chooser/ContractSubtypeDropdown";
export { CropYearDropdown } from "./chooser/CropYearDropdown";
export { UnderlyingDropdown } from "./chooser/UnderlyingDropdown";
