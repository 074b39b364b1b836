/*
 * Adds one field to a marketing plan: it reads the plans of that year anew, joins the field's id
 * to those found and sends the whole list back.
 */
import { union } from "lodash-es";
import { EDIT_MARKETED_CROP } from "../marketing/mutations/editMarketedCrop";
import { GET_ALL_MARKETED_CROPS } from "../marketing/queries/getAllMarketedCrops";
import { prepareMutation } from "../prepareMutation";
import { readCurrent } from "../readCurrent";

const editMarketedCrop = prepareMutation(
  EDIT_MARKETED_CROP,
  ["TotalZuvuOverview", "MarketedCrop", "MarketedCropsSummary", "GetProfitAndLossForYear"],
  { failureMessage: "An error occurred" },
);

interface Organization {
  fieldId: number;
  marketedCrop: { id: number; year: number };
}

/** Adds a field to those that a marketing plan has by now: others may have added some meanwhile. */
export const organizeField = async ({ fieldId, marketedCrop: { id, year } }: Organization) => {
  const { marketedCrops } = await readCurrent(GET_ALL_MARKETED_CROPS, { year });
  const current = marketedCrops?.find((crop) => crop.id === id);
  // `union` keeps each id once: adding 7 to [4, 7] sends [4, 7], so a repeated call adds no
  // duplicate.
  const fields = union(
    current?.fields.map((field) => field.id),
    [fieldId],
  );
  await editMarketedCrop({ id, input: { fields } });
};
