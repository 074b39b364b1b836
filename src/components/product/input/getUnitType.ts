interface MeasuredProduct {
  commodity?: { seedUnitType?: string | null } | null;
  unitType?: string | null;
}

/** Whether a product is counted, weighed or measured by volume. Seeds follow their commodity. */
export const getUnitType = (product: MeasuredProduct | null | undefined): string =>
  product?.commodity?.seedUnitType ?? product?.unitType ?? "";
