import type { ComponentType } from "react";
import { useYearFieldCrops } from "@/collection/graphql/fieldCrops";
import { useFieldData } from "@/collection/graphql/fields";
import type { BasicFieldFragment, FieldCropFragment } from "@/collection/graphql/generated";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { FieldsFailurePage } from "./FieldsFailure";

interface YearFieldCropsProps {
  /** The farm's crops of the selected crop year. */
  crops: FieldCropFragment[];
  fields: BasicFieldFragment[];
  /** Whether the crops could not be read. */
  hasFailed: boolean;
  /** Whether the crops are still on their way. */
  loading: boolean;
}

/** Gives a component the farm's fields and their crops of the selected year. */
export const withYearFieldCrops = <Props extends object>(
  Component: ComponentType<Props & YearFieldCropsProps>,
) => {
  const WithYearFieldCrops = (props: Props) => {
    const { fields, loading: areFieldsLoading } = useFieldData();
    const { crops, hasFailed, isLoading } = useYearFieldCrops();
    if (!fields) return areFieldsLoading ? <LoadingWrapper /> : <FieldsFailurePage />;
    const year = { crops, hasFailed, loading: isLoading };
    return <Component {...props} {...year} fields={fields} />;
  };
  return WithYearFieldCrops;
};
