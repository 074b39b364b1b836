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

/** What is sent beside what the form shows. */
export interface FieldValues
  extends FieldFormValues,
    Pick<FieldDetailFragment, "geometry" | "notes"> {
  exactAcreage: number;
}

const toText = (amount: number | null) => (amount ? String(amount) : "");

const toAcreageText = (acreage: number) => toText(roundDecimal(acreage, 1));

export const toFormValues = (field: FieldDetailFragment): FieldFormValues => {
  const landValueRate = field.landValueRate ?? "PER_ACRE";
  const landValue = landValueRate === "TOTAL" ? field.landValueTotal : field.landValuePerAcre;
  return {
    name: field.name,
    acreage: toAcreageText(field.acreage),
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

export const toFieldValues = (field: FieldDetailFragment): FieldValues => ({
  ...toFormValues(field),
  exactAcreage: field.acreage,
  geometry: field.geometry,
  notes: field.notes,
});

/** What is sent to save the form. The group exists by then. */
export const toFieldInput = (values: FieldValues): Omit<UpdateFieldInput, "id"> => {
  const { acreage, exactAcreage, group, productionHistory, ...others } = values;
  // Shown with one decimal, but kept as exact as it was until somebody types another.
  const isSameAcreage = acreage === toAcreageText(exactAcreage);
  const landValue = Number(values.landValue) || null;
  return {
    ...others,
    acreage: isSameAcreage ? exactAcreage : Number(acreage),
    fieldGroupId: group?.id ?? null,
    landValue,
    landValueRate: landValue === null ? null : values.landValueRate,
    productionHistory: productionHistory.flatMap(({ commodityId, yieldPerAcre }) =>
      commodityId ? { commodityId, yieldPerAcre: Number(yieldPerAcre) } : [],
    ),
  };
};
