import { CommodityFormSchema } from "./CommodityFormSchema";

/** Casts the form's values into what the server takes; all other keys are dropped. */
export const CreateCommodityInputSchema = CommodityFormSchema.noUnknown();
