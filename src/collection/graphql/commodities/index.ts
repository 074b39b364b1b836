export { COMMODITY } from "./fragments/Commodity";
export { GET_COMMODITIES } from "./queries/getCommodities";
