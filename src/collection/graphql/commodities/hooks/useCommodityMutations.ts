import { prepareMutation } from "../../prepareMutation";
import { CREATE_COMMODITY } from "../mutations/createCommodity";
import { UPDATE_COMMODITY } from "../mutations/updateCommodity";

const lists = ["getCommodities"];

const commodityMutations = {
  createCommodity: prepareMutation(CREATE_COMMODITY, lists),
  updateCommodity: prepareMutation(UPDATE_COMMODITY, lists),
};

/** Changes the farm's commodities, and keeps every list of them current. */
export const useCommodityMutations = () => commodityMutations;
