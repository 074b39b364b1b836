import type {
  CommodityFragment,
  CreateCommodityMutationVariables,
} from "@/collection/graphql/generated";
import type { RecordRequests } from "@/lib/saving";
import { prepareMutation } from "../../prepareMutation";
import { readCurrent } from "../../readCurrent";
import { showInLists, withRecord } from "../../showInLists";
import { CREATE_COMMODITY } from "../mutations/createCommodity";
import { UPDATE_COMMODITY } from "../mutations/updateCommodity";
import { GET_COMMODITIES } from "../queries/getCommodities";

const lists = ["getCommodities"];
const context = {
  // The form says beside its rows what the server has refused.
  failureMessage: "The commodity could not be saved.",
  /** A second try to create a commodity may have to change the one that the first has stored. */
  topic: "commodity",
};

type CommodityInput = CreateCommodityMutationVariables["commodity"];

/** Serves the form of a commodity. */
export const commodityRequests: RecordRequests<CommodityInput, CommodityFragment> = {
  type: "Commodity",
  create: async (commodity, change) => {
    const { data } = await commodityMutations.createCommodity({ commodity }, change);
    return showInLists(data?.result?.commodity, GET_COMMODITIES, ({ commodities }, created) => ({
      commodities: withRecord(commodities, created),
    }));
  },
  read: async (id) => {
    const { commodities } = await readCurrent(GET_COMMODITIES, {});
    return commodities.find((commodity) => commodity.id === id);
  },
  update: async (id, values, change) => {
    // The server keeps what it isn't told, so emptied limits travel as null.
    const commodity = { gddTbase: null, gddTceil: null, ...values, id };
    const { data } = await commodityMutations.updateCommodity({ commodity }, change);
    return data?.result?.commodity;
  },
};

const commodityMutations = {
  createCommodity: prepareMutation(CREATE_COMMODITY, lists, context),
  updateCommodity: prepareMutation(UPDATE_COMMODITY, lists, context),
};
