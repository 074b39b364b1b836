export { useCommodityQuotes } from "./hooks/useCommodityQuotes";
export { GET_BIDS_BY_BUYER } from "./queries/getBidsByBuyer";
export { GET_BIDS_BY_COUNTY } from "./queries/getBidsByCounty";
export { GET_COUNTIES } from "./queries/getCounties";
