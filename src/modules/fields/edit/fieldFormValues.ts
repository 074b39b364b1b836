import type { FieldDetailFragment, UpdateFieldInput } from "@/collection/graphql/generated";
import type { AmountRate } from "@/components/ro-ru/input";
import { roundDecimal } from "@/lib/decimal";

/** A field's group as chosen in the form. It has no id while it is still to be created. */
export interface ChosenGroup {
  id?: number;
  name: string;
}

export interface YieldRow {
  commodityId?: number;
  yieldPerAcre: string;
}

/** What the form for a field's details holds. Amounts are the texts as typed. */
export interface FieldFormValues {
  name: string;
  acreage: string;
  group: ChosenGroup | null;
  fsaTract: string;
  fsaZuvu: string;
  isIrrigated: boolean;
  isRented: boolean;
  isTiled: boolean;
  landValue: string;
  landValueRate: AmountRate;
  productionHistory: YieldRow[];
}

const toText = (amount: number | null) => (amount ? String(amount) : "");

export const toFormValues = (field: FieldDetailFragment): FieldFormValues => {
  const landValueRate = field.landValueRate ?? "PER_ACRE";
  const landValue = landValueRate === "TOTAL" ? field.landValueTotal : field.landValuePerAcre;
  return {
    name: field.name,
    acreage: toText(roundDecimal(field.acreage, 1)),
    group: field.group,
    fsaTract: field.fsaTract ?? "",
    fsaZuvu: field.fsaZuvu ?? "",
    isIrrigated: Boolean(field.isIrrigated),
    isRented: Boolean(field.isRented),
    isTiled: Boolean(field.isTiled),
    landValue: toText(landValue),
    landValueRate,
    productionHistory: field.productionHistory.map(({ commodity, yieldPerAcre }) => ({
      commodityId: commodity.id,
      yieldPerAcre: String(yieldPerAcre),
    })),
  };
};

/** What is sent to save the form. The group exists by then. */
export const toFieldInput = (
  field: FieldDetailFragment,
  form: FieldFormValues,
  fieldGroupId: number | null,
): UpdateFieldInput => {
  // Shown with one decimal, but kept as exact as it was until somebody types another.
  const isSameAcreage = form.acreage === toFormValues(field).acreage;
  const landValue = Number(form.landValue) || null;
  return {
    id: field.id,
    acreage: isSameAcreage ? field.acreage : Number(form.acreage),
    fieldGroupId,
    fsaTract: form.fsaTract,
    fsaZuvu: form.fsaZuvu,
    geometry: field.geometry,
    isIrrigated: form.isIrrigated,
    isRented: form.isRented,
    isTiled: form.isTiled,
    landValue,
    landValueRate: landValue === null ? null : form.landValueRate,
    name: form.name,
    notes: field.notes,
    productionHistory: form.productionHistory.flatMap(({ commodityId, yieldPerAcre }) =>
      commodityId ? { commodityId, yieldPerAcre: Number(yieldPerAcre) } : [],
    ),
  };
};
