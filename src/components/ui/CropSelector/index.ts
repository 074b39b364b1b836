export { CommodityFilter } from "./CommodityFilter";
export { CropSelector } from "./CropSelector";
