import { prepareMutation } from "../../prepareMutation";
import { CREATE_COMMODITY } from "../mutations/createCommodity";
import { UPDATE_COMMODITY } from "../mutations/updateCommodity";

const lists = ["getCommodities"];
/** A second try to create a commodity may have to change the one that the first has stored. */
const context = { topic: "commodity" };

const commodityMutations = {
  createCommodity: prepareMutation(CREATE_COMMODITY, lists, context),
  updateCommodity: prepareMutation(UPDATE_COMMODITY, lists, context),
};

/** Changes the farm's commodities, and keeps every list of them current. */
export const useCommodityMutations = () => commodityMutations;
