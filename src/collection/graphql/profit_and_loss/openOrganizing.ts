import { union } from "lodash-es";
import type { MarketedCropFragment, MarketedCropInput } from "@/collection/graphql/generated";
import { type ChangeRequests, openSaving } from "@/lib/saving";
import { marketedCropRequests } from "../marketing/marketedCropRequests";

type Plan = Pick<MarketedCropFragment, "id"> & { fields: readonly { id: number }[] };

const requests: ChangeRequests<MarketedCropInput, MarketedCropFragment> = marketedCropRequests;

const toValues = (plan?: Plan) => ({ fields: plan?.fields.map(({ id }) => id) ?? [] });

/** Opens a try to add a field to a marketing plan, beside those that others add meanwhile. */
export const openOrganizing = (plan: Plan, fieldId: number) => {
  const { giveUp, save } = openSaving({ record: plan, requests, toValues });
  const fields = union(toValues(plan).fields, [fieldId]);
  return { giveUp, save: () => save({ fields }, (input) => input) };
};
