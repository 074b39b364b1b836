import type { Records, Stored } from "../../records.ts";
import type { Measured, UnitKind } from "./amounts.ts";

export const productTypes = [
  "ChemicalProduct",
  "FertilizerProduct",
  "SeedProduct",
  "WaterProduct",
] as const;

export type ProductValues = {
  name: string;
  /** Marks what stands in the catalogue that every farm reads. */
  public: boolean;
  type: "CHEMICAL" | "FERTILIZER" | "SEED" | "WATER";
  unitType: UnitKind;
  brand?: string | null;
  /** The crop that grows from a seed. */
  commodity?: number;
  /** Offered before anything was searched for. */
  isPopular?: boolean;
  manufacturer?: string | null;
  restrictedUse?: boolean | null;
};

export type ProductRecord = Stored<ProductValues>;

export const findProduct = (records: Records, id: unknown) =>
  records.get<ProductValues>(productTypes, id);

/** Seed is measured as the farm measures the seed of that crop. */
export const measureProduct = (
  { commodity: id, unitType }: Pick<ProductValues, "commodity" | "unitType">,
  records: Records,
): Measured => {
  const commodity = records.get<{ bushelSize: number | null; seedUnitType: UnitKind }>(
    "Commodity",
    id,
  );
  if (!commodity) return { kind: unitType };
  return { kind: commodity.seedUnitType, bushelSize: commodity.bushelSize };
};
