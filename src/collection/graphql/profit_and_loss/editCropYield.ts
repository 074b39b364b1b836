import { prepareMutation } from "../prepareMutation";
import { EDIT_CROP_YIELD } from "./mutations/editCropYield";

/** Corrects the yield of a field crop. All figures of the year follow from it. */
export const editCropYield = prepareMutation(EDIT_CROP_YIELD, ["GetProfitAndLossForYear"], {
  topic: "crop",
});
