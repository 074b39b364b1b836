import type { TypePolicy } from "@apollo/client";
import { roundDecimal } from "@/lib/decimal";

export const ActivityInputTypePolicy: TypePolicy = {
  fields: {
    // Null says that the input covers all that is worked. As 0 it would be saved with the next edit.
    area: (area: number | null = 0) => area && roundDecimal(area, 2),
  },
};
