export { CommodityYieldUnit, type YieldingCommodity } from "./CommodityYieldUnit";
export { ContractUnit } from "./ContractUnit";
export { LandAreaUnit } from "./LandAreaUnit";
export { Unit, type UnitProps } from "./Unit";
