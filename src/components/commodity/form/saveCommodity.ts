import { marketingClient } from "@/collection/graphql/clients";
import { CREATE_COMMODITY, UPDATE_COMMODITY } from "@/collection/graphql/commodities";
import type { CommodityFragment } from "@/collection/graphql/generated";
import { notify } from "@/lib/channel";
import type { CommodityFormValues } from "./CommodityFormValues";
import { CreateCommodityInputSchema } from "./CreateCommodityInputSchema";
import { UpdateCommodityInputSchema } from "./UpdateCommodityInputSchema";

const refetchQueries = ["getCommodities"];

const createCommodity = (values: CommodityFormValues) =>
  marketingClient.mutate({
    mutation: CREATE_COMMODITY,
    variables: { commodity: CreateCommodityInputSchema.cast(values) },
    refetchQueries,
  });

/** The server keeps what it isn't told, so emptied limits travel as null. */
const updateCommodity = (values: CommodityFormValues) =>
  marketingClient.mutate({
    mutation: UPDATE_COMMODITY,
    variables: {
      commodity: { gddTbase: null, gddTceil: null, ...UpdateCommodityInputSchema.cast(values) },
    },
    refetchQueries,
  });

/** Gives the stored commodity, or nothing after a failure, of which the user has been told. */
export const saveCommodity = async (
  values: CommodityFormValues,
): Promise<CommodityFragment | null> => {
  const save = values.id === undefined ? createCommodity : updateCommodity;
  // The client tells of failed and declined changes itself.
  const answer = await save(values).catch(() => null);
  const commodity = answer?.data?.result?.commodity ?? null;
  if (answer && !commodity) notify("An unexpected error occurred");
  return commodity;
};
