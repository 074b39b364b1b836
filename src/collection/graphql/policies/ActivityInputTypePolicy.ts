import type { TypePolicy } from "@apollo/client";
import { roundDecimal } from "@/lib/decimal";

export const ActivityInputTypePolicy: TypePolicy = {
  fields: {
    area: (area: number | null = 0) => roundDecimal(Number(area), 2),
  },
};
