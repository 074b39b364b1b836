export { COMMODITY } from "./fragments/Commodity";
export { useCommodities } from "./hooks/useCommodities";
export { useCommodityCustomaryUnits } from "./hooks/useCommodityCustomaryUnits";
export { commodityRequests, useCommodityMutations } from "./hooks/useCommodityMutations";
export { CREATE_COMMODITY } from "./mutations/createCommodity";
export { UPDATE_COMMODITY } from "./mutations/updateCommodity";
export { GET_COMMODITIES } from "./queries/getCommodities";
