export { useCommodities } from "./hooks/useCommodities";
export { useCommodityCustomaryUnits } from "./hooks/useCommodityCustomaryUnits";
export { commodityRequests } from "./hooks/useCommodityMutations";
export { GET_COMMODITIES } from "./queries/getCommodities";
