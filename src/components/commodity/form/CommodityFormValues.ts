import type { CommodityFragment } from "@/collection/graphql/generated";

export type CommodityNumberField = "bushelSize" | "dryMoisture" | "gddTbase" | "gddTceil";

/** A commodity while it is edited: numbers are kept as they are typed. */
export type CommodityFormValues = Partial<
  Omit<CommodityFragment, CommodityNumberField> &
    Record<CommodityNumberField, string | number | null>
>;

export type CommodityField = keyof CommodityFormValues;
