import { useCropYears } from "@/collection/graphql/fieldCrops";
import { YearPicker } from "@/components/ro-ru/picker";

/** Chooses the crop year, with those marked in which nothing grew on the field. */
export const FieldYearPicker = ({ fieldId }: { fieldId: number }) => {
  const cropYears = useCropYears({ fieldId });
  return (
    <YearPicker
      disabledYears={new Set(cropYears.flatMap(({ used, year }) => (used ? [] : year)))}
      years={cropYears.map(({ year }) => year)}
    />
  );
};
