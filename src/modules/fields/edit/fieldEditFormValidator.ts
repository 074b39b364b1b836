import type { FieldForm, YieldRow } from "./FieldForm";

export interface FieldFormErrors {
  acreage?: boolean;
  landValue?: boolean;
  name?: boolean;
  /** The positions of the wrong rows. */
  productionHistory?: number[];
}

const isPositive = (text: string) => Number(text) > 0;

const isWrongRow = ({ commodityId, yieldPerAcre }: YieldRow) =>
  !commodityId || !isPositive(yieldPerAcre);

/** What keeps the form from being saved; nothing when it is right. */
export const validate = ({
  acreage,
  landValue,
  name,
  productionHistory,
}: FieldForm): FieldFormErrors => {
  const wrongRows = productionHistory.flatMap((row, position) => (isWrongRow(row) ? position : []));
  return {
    ...(!isPositive(acreage) && { acreage: true }),
    ...(Number.isNaN(Number(landValue)) && { landValue: true }),
    ...(!name.trim() && { name: true }),
    ...(wrongRows.length > 0 && { productionHistory: wrongRows }),
  };
};
